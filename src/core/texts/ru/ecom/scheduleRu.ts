import type { Texts } from '../../Texts';

export const scheduleRu: Texts = {};
