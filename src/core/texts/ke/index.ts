import { joinTables } from '@/utils/joinTables';

import { commonTextsKe } from './commonTextsKe';
import { ecomKe } from './ecomKe';
import { fidelityKe } from './fidelityKe';
import { guidedPurchaseKe } from './guidedPurchaseKe';
import { nurOpenBankingKe } from './nurOpenBankingKe';
import { oldTextsKe } from './oldTextsKe';

/** Texts of this brand that override the common ones. */
export const ke = joinTables(oldTextsKe, commonTextsKe, fidelityKe, ecomKe, guidedPurchaseKe, nurOpenBankingKe);

export const brandTexts = ke;
