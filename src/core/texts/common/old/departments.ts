import type { Texts } from '../../Texts';

export const departmentsOldTexts = {
  'common:how-it-works': 'Como funciona',
  'continue-to-orders': 'Continuar para encomendas',
  'discount-see-more:button': 'Ver zure',
} satisfies Texts;
