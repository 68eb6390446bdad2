import type { Texts } from '../../Texts';

export const nurWebviewKe: Texts = {};
