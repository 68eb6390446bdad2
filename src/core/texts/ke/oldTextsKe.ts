import type { Texts } from '../Texts';

export const oldTextsKe: Texts = {};
