import type { Texts } from '../../Texts';

export const offersOldTexts: Texts = {
  'new-vertical-discountcard:detail': 'Detalhes',
  'new-vertical-discountcard:discount-on-unit': 'OFF na {{unit}}ª unidade',
  'new-vertical-discountcard:discount:percent-pack': 'OFF cada',
  'new-vertical-discountcard:discount:percent-unit': 'OFF em cada',
  'products-redeem:add-product': 'ADICIONAR DAZA ITENS',
};
