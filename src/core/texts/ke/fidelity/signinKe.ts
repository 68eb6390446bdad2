import type { Texts } from '../../Texts';

export const signinKe = {} satisfies Texts;
