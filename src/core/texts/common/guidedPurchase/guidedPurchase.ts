/*
 * Supplies discount wording for offer cards and offer details: card labels, quantity conditions
 * and the rules printed with an offer.
 */
import type { Texts } from '../../Texts';

/**
 * The discount labels start at 'OFF' and carry no figure, so the value is shown separately before
 * them. {{unit}} takes a bare number because the ordinal mark is in the text: 2 gives 'OFF na 2ª
 * unidade'. 'after-unit' means from that quantity upwards, 'buy-exact' means that quantity.
 */
export const guidedPurchase = {
  'guided-purchase:offer-detail:rule:no-group-accumulation':
    'Desconto exclusivo para pagamento com cartão Ruvix, não se aplica na modalidade por aproximação.',
  'new-vertical-discountcard:discount-on-unit': 'OFF na {{unit}}ª unidade',
  'new-vertical-discountcard:discount:percent-pack': 'OFF cada',
  'new-vertical-discountcard:discount:percent-unit': 'OFF em cada',
  'guided-purchase:kind:you-buy': 'Você Compra',
  'guided-purchase:kind:you-may-like': 'Você Pode Gostar',
  'guided-purchase:offer-detail:rule:no-accumulation': 'Desconto não acumulativo com demais campanhas vigentes.',
  'guided-purchase:offer-detail:rule:stock': 'Oferta válida enquanto durarem os estoques.',
  'new-vertical-discountcard:unit-description:after-unit': 'A partir de {{unit}} unidades',
  'new-vertical-discountcard:unit-description:buy-exact': 'Na compra de {{unit}} unidades',
  'offer-card:title:offer-ecom': 'Oferta',
  'offer-card:title:offer-fidelity': 'Oferta do Folheto',
} satisfies Texts;
