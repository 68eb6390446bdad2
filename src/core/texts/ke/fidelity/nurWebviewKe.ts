import type { Texts } from '../../Texts';

export const nurWebviewKe = {} satisfies Texts;
