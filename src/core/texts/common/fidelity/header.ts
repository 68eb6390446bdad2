import type { Texts } from '../../Texts';

export const header: Texts = {};
