import type { Texts } from '../../Texts';

export const SignUpKe: Texts = {};
