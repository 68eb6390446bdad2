/*
 * Portuguese titles for the store list and store details, checked against Texts.
 */
import type { Texts } from '../../Texts';

export const storesOldTexts = {
  'fidelity:storedetail:title': 'Lojas do Ruvena',
  'fidelity:stores:title': 'Lojas do Ruvena',
} satisfies Texts;
