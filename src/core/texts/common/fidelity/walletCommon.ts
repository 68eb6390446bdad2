import type { Texts } from '../../Texts';

export const walletCommon: Texts = {};
