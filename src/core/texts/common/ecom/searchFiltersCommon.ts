/*
 * Holds filter labels; prices are passed without the currency sign.
 */
import type { Texts } from '../../Texts';

export const searchFiltersCommon = {
  'search-filters:discount-percentage:text': 'A partir de {{percentage}}%',
  'search-filters:price-sign:text': 'R${{minPrice}} - R${{maxPrice}}',
} satisfies Texts;
