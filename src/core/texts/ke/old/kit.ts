import type { Texts } from '../../Texts';

export const kitOldTexts: Texts = {
  'contact:brand': 'Kelmar',
  'contact:client': 'Rave di Dudorud',
};
