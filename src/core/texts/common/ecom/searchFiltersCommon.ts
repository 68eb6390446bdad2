import type { Texts } from '../../Texts';

export const searchFiltersCommon: Texts = {
  'search-filters:discount-percentage:text': 'A partir de {{percentage}}%',
  'search-filters:price-sign:text': 'R${{minPrice}} - R${{maxPrice}}',
};
