import type { Texts } from '../../Texts';

export const nurWebviewRu: Texts = {};
