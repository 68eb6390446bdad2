import { joinTables } from '@/utils/joinTables';

import { commonTextsKe } from './commonTextsKe';
import { ecomKe } from './ecomKe';
import { fidelityKe } from './fidelityKe';
import { guidedPurchaseKe } from './guidedPurchaseKe';
import { nurOpenBankingKe } from './nurOpenBankingKe';
import { oldTextsKe } from './oldTextsKe';

/** What this brand says differently, laid over the common texts. */
export const ke = joinTables(oldTextsKe, commonTextsKe, fidelityKe, ecomKe, guidedPurchaseKe, nurOpenBankingKe);

export const brandTexts = ke;
