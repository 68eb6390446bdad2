import type { Texts } from '../../Texts';

export const kitOldTexts = {
  'contact:brand': 'Kelmar',
  'contact:client': 'Rave di Dudorud',
} satisfies Texts;
