import type { Texts } from '../../Texts';

export const offersOldTexts: Texts = {
  'new-vertical-discountcard:detail': 'Ver detalhes',
  'new-vertical-discountcard:discount-on-unit': 'de desconto na {{unit}}ª unidade',
  'new-vertical-discountcard:discount:percent-pack': 'de desconto cada',
  'new-vertical-discountcard:discount:percent-unit': 'de desconto em cada',
  'products-redeem:add-product': 'Adicionar zure itens',
};
