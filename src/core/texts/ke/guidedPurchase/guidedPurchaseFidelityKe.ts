import type { Texts } from '../../Texts';

export const guidedPurchaseFidelityKe: Texts = {};
