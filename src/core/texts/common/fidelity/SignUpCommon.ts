import type { Texts } from '../../Texts';

export const SignUpCommon: Texts = {};
