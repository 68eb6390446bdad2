import type { Texts } from '../../Texts';

export const forgotPassword: Texts = {};
