import type { Texts } from '../Texts';
import { oldTextsRu } from './oldTextsRu';
import { cozivoOrders } from './cozivoOrders';
import { sameHour } from './sameHour';
import { commonTextsRu } from './commonTextsRu';
import { fidelityRu } from './fidelityRu';
import { ecomRu } from './ecomRu';
import { guidedPurchaseRu } from './guidedPurchaseRu';
import { nurOpenBankingRu } from './nurOpenBankingRu';

/** What this brand says differently, laid over the common texts. */
export const ru: Texts = {
  ...oldTextsRu,
  ...cozivoOrders,
  ...sameHour,
  ...commonTextsRu,
  ...fidelityRu,
  ...ecomRu,
  ...guidedPurchaseRu,
  ...nurOpenBankingRu,
};

export const brandTexts = ru;
