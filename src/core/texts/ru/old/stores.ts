import type { Texts } from '../../Texts';

export const storesOldTexts: Texts = {
  'fidelity:storedetail:title': 'Lojas do Ruvena',
  'fidelity:stores:title': 'Lojas do Ruvena',
};
