import type { Texts } from '../Texts';

export const oldTextsRu: Texts = {};
