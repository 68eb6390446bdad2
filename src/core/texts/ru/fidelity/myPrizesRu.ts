import type { Texts } from '../../Texts';

export const myPrizesRu: Texts = {};
