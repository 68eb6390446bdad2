import type { Texts } from '../../Texts';

export const kitOldTexts = {
  'contact:client': 'Rave di Dudorud',
} satisfies Texts;
