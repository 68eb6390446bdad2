import type { Texts } from '../../Texts';

export const pdpKe: Texts = {};
