import type { Texts } from '../../Texts';

export const loginKe = {} satisfies Texts;
