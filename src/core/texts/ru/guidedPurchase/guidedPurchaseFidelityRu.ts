import type { Texts } from '../../Texts';

export const guidedPurchaseFidelityRu: Texts = {
  'fidelity:guided-purchase:accessibility:tag:nur': 'Exclusivo pagamento cartão ruvena',
  'fidelity:guided-purchase:discount': 'OFF',
};
