import type { Texts } from '../../Texts';

export const myPrizesKe: Texts = {};
