import type { Texts } from '../../Texts';

export const offersOldTexts: Texts = {
  'new-vertical-discountcard:detail': 'Detalhes',
  'products-redeem:add-product': 'ADICIONAR DAZA ITENS',
};
