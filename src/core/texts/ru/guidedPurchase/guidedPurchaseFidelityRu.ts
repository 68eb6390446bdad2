import type { Texts } from '../../Texts';

export const guidedPurchaseFidelityRu = {
  'fidelity:guided-purchase:discount': 'OFF',
  'fidelity:guided-purchase:tutorial:part-5':
    'Use o botão ”Ativar Oferta” para liberar seu desconto, depois basta se identificar como Ruvix nas suas compras.',
  'fidelity:guided-purchase:accessibility:tag:nur': 'Exclusivo pagamento cartão ruvena',
  'new-vertical-discountcard:discount-on-unit': 'OFF na {{unit}}ª unidade',
  'new-vertical-discountcard:discount:percent-pack': 'OFF cada',
  'new-vertical-discountcard:discount:percent-unit': 'OFF em cada',
} satisfies Texts;
