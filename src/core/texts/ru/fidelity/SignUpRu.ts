import type { Texts } from '../../Texts';

export const SignUpRu: Texts = {};
