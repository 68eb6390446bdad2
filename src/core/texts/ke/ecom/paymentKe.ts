import type { Texts } from '../../Texts';

export const paymentKe: Texts = {};
