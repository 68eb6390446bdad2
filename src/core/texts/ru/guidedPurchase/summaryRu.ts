import type { Texts } from '../../Texts';

export const summaryRu: Texts = {};
