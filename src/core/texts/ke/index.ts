import type { Texts } from '../Texts';
import { oldTextsKe } from './oldTextsKe';
import { commonTextsKe } from './commonTextsKe';
import { fidelityKe } from './fidelityKe';
import { ecomKe } from './ecomKe';
import { guidedPurchaseKe } from './guidedPurchaseKe';
import { nurOpenBankingKe } from './nurOpenBankingKe';

/** What this brand says differently, laid over the common texts. */
export const ke: Texts = {
  ...oldTextsKe,
  ...commonTextsKe,
  ...fidelityKe,
  ...ecomKe,
  ...guidedPurchaseKe,
  ...nurOpenBankingKe,
};

export const brandTexts = ke;
