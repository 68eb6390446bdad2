import type { Texts } from '../../Texts';

export const resetPassword: Texts = {};
