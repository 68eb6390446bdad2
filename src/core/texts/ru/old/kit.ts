import type { Texts } from '../../Texts';

export const kitOldTexts: Texts = {
  'contact:client': 'Rave di Dudorud',
};
