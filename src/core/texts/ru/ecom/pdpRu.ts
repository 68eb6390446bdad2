import type { Texts } from '../../Texts';

export const pdpRu: Texts = {};
