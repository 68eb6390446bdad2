import type { Texts } from '../../Texts';

export const walletRu: Texts = {};
