import type { Texts } from '../../Texts';

export const benefitsRu: Texts = {};
