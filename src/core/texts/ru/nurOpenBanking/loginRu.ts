import type { Texts } from '../../Texts';

export const loginRu: Texts = {};
