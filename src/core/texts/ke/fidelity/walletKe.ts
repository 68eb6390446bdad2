import type { Texts } from '../../Texts';

export const walletKe: Texts = {};
