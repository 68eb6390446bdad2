import type { Texts } from '../../Texts';

export const guidedPurchaseStoreFilter: Texts = {
  'guided-purchase-store:filter': 'Filtro',
};
