import type { Texts } from '../../Texts';

export const departmentsOldTexts: Texts = {
  'common:how-it-works': 'Como funciona',
  'continue-to-orders': 'Continuar para encomendas',
  'discount-see-more:button': 'Ver zure',
};
