import type { Texts } from '../../Texts';

export const signinCommon: Texts = {};
