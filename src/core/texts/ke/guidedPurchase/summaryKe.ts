import type { Texts } from '../../Texts';

export const summaryKe: Texts = {};
