import type { Texts } from '../../Texts';

export const loginRu = {} satisfies Texts;
