import type { Texts } from '../../Texts';

export const cartOldTexts: Texts = {
  'product:buying:limit': 'Você alcançou o limite de compra para esse produto.',
  'product:stock:limit': 'Produto sem estoque.',
  'ecom:socket:cart-updated': 'Seu carrinho foi configurado em outra sessão, verifique seu endereço',
};
