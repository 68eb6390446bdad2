import type { Texts } from '../Texts';

export const commonTextsKe: Texts = {
  'common:simple-brand': 'Kelmar',
};
