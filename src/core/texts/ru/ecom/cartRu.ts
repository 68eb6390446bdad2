import type { Texts } from '../../Texts';

export const cartRu: Texts = {};
