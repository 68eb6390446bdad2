import type { Texts } from '../../Texts';

export const nurOldTexts = {
  'nur-card:name': 'Ruvena',
  'nur-card:name:variant': 'Cartão Ruvena {{name}}',
} satisfies Texts;
