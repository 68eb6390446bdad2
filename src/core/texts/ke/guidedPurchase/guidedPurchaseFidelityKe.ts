import type { Texts } from '../../Texts';

export const guidedPurchaseFidelityKe: Texts = {
  'fidelity:guided-purchase:accessibility:tag:nur': 'Exclusivo pagamento cartão kelmar',
  'fidelity:guided-purchase:discount': 'de desconto',
};
