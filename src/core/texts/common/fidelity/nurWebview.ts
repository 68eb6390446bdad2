import type { Texts } from '../../Texts';

export const nurWebview: Texts = {};
