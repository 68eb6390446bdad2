import type { Texts } from '../../Texts';

export const benefitsKe = {} satisfies Texts;
