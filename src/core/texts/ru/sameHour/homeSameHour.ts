/*
 * One Portuguese heading for the home promotions, checked against Texts.
 */
import type { Texts } from '../../Texts';

export const homeSameHour = {
  'home:promotions': 'Promoções',
} satisfies Texts;
