/*
 * Supplies cart wording, along with general action labels under the 'common:' prefix.
 */
import type { Texts } from '../../Texts';

/**
 * 'common:remove' reads 'Esvaziar' and empties in meaning, while 'common:delete' reads 'Excluir';
 * they are not interchangeable. Reaching the purchase limit and running out of stock also have
 * separate messages.
 */
export const cartOldTexts = {
  'common:cart': 'Carrinho',
  'common:apply': 'Aplicar',
  'common:alter': 'Alterar',
  'common:remove': 'Esvaziar',
  'common:delete': 'Excluir',
  'unit:abbreviation': 'unid.',
  'cart:coupon:close': 'Fechar cupom',
  'cart:products:show-details': 'Ver detalhes',
  'common:to-buy': 'Comprar',
  'product:buying:limit': 'Você alcançou o limite de compra para esse produto.',
  'product:stock:limit': 'Produto sem estoque.',
  'ecom:socket:cart-updated': 'Seu carrinho foi configurado em outra sessão, verifique seu endereço',
} satisfies Texts;
