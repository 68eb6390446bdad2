import type { Texts } from '../../Texts';

export const nurOldTexts = {
  'nur-card:name': 'Kelmar',
  'nur-card:name:variant': 'Cartão Kelmar Vezi {{brand}} {{name}}',
} satisfies Texts;
