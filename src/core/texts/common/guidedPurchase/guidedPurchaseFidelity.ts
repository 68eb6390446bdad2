import type { Texts } from '../../Texts';

export const guidedPurchaseFidelity: Texts = {};
