import type { Texts } from '../../Texts';

export const offersOldTexts = {
  'new-vertical-discountcard:detail': 'Ver detalhes',
  'products-redeem:add-product': 'Adicionar zure itens',
} satisfies Texts;
