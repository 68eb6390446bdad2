import type { Texts } from '../../Texts';

export const signinRu = {} satisfies Texts;
