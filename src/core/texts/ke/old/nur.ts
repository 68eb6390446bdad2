import type { Texts } from '../../Texts';

export const nurOldTexts: Texts = {
  'nur-card:name': 'Kelmar',
  'nur-card:name:variant': 'Cartão Kelmar Vezi {{brand}} {{name}}',
};
