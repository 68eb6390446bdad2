import type { Texts } from '../../Texts';

export const nurWebviewRu = {} satisfies Texts;
