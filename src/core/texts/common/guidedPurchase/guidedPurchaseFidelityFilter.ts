/*
 * Declares an empty table, typed as Texts, that guidedPurchaseCommon joins without gaining keys.
 */
import type { Texts } from '../../Texts';

export const guidedPurchaseFidelityFilter: Texts = {};
