/*
 * One Portuguese title about the customer's savings, checked against Texts.
 */
import type { Texts } from '../../Texts';

export const receiptsOldTexts = {
  'consumption-habit:my-economy:title': 'Minha Economia Ruvena',
} satisfies Texts;
