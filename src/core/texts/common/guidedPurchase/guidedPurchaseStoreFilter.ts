/*
 * Holds the filter label, under the prefix that guidedPurchaseStore also uses.
 */
import type { Texts } from '../../Texts';

export const guidedPurchaseStoreFilter = {
  'guided-purchase-store:filter': 'Filtro',
} satisfies Texts;
