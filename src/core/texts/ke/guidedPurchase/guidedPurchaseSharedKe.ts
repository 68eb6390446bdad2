import type { Texts } from '../../Texts';

export const guidedPurchaseSharedKe: Texts = {};
