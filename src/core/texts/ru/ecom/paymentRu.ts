import type { Texts } from '../../Texts';

export const paymentRu: Texts = {};
