import type { Texts } from '../../Texts';

export const nurOldTexts: Texts = {
  'nur-card:name': 'Ruvena',
  'nur-card:name:variant': 'Cartão Ruvena {{name}}',
};
