import type { Texts } from '../../Texts';

export const homeSameHour: Texts = {
  'home:promotions': 'Promoções',
};
