import type { Texts } from '../../Texts';

export const guidedPurchaseFidelityKe: Texts = {
  'fidelity:guided-purchase:accessibility:tag:nur': 'Exclusivo pagamento cartão kelmar',
};
