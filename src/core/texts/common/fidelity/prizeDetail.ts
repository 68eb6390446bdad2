import type { Texts } from '../../Texts';

export const prizeDetail = {} satisfies Texts;
