import type { Texts } from '../../Texts';

export const guidedPurchaseFidelityKe = {
  'fidelity:guided-purchase:discount': 'de desconto',
  'fidelity:guided-purchase:tutorial:part-5':
    'Use o botão ”Ativar Oferta” para liberar seu desconto, depois basta se identificar como cliente Clube Kelmar nas suas compras.',
  'fidelity:guided-purchase:accessibility:tag:nur': 'Exclusivo pagamento cartão kelmar',
  'new-vertical-discountcard:discount-on-unit': 'de desconto na {{unit}}ª unidade',
  'new-vertical-discountcard:discount:percent-pack': 'de desconto cada',
  'new-vertical-discountcard:discount:percent-unit': 'de desconto em cada',
} satisfies Texts;
