import type { Texts } from '../../Texts';

export const signinKe: Texts = {};
