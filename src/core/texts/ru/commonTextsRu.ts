import type { Texts } from '../Texts';

export const commonTextsRu: Texts = {
  'common:simple-brand': 'Ruvena',
};
