import type { Texts } from '../../Texts';

export const storesOldTexts = {
  'fidelity:storedetail:title': 'Lojas do Kelmar',
  'fidelity:stores:title': 'Lojas do Kelmar',
} satisfies Texts;
