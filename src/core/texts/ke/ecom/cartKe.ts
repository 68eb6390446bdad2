import type { Texts } from '../../Texts';

export const cartKe: Texts = {};
