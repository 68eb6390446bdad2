import type { Texts } from '../../Texts';

export const benefitsRu = {} satisfies Texts;
