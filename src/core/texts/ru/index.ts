import { joinTables } from '@/utils/joinTables';

import { commonTextsRu } from './commonTextsRu';
import { cozivoOrders } from './cozivoOrders';
import { ecomRu } from './ecomRu';
import { fidelityRu } from './fidelityRu';
import { guidedPurchaseRu } from './guidedPurchaseRu';
import { nurOpenBankingRu } from './nurOpenBankingRu';
import { oldTextsRu } from './oldTextsRu';
import { sameHour } from './sameHour';

/** What this brand says differently, laid over the common texts. */
export const ru = joinTables(
  oldTextsRu,
  cozivoOrders,
  sameHour,
  commonTextsRu,
  fidelityRu,
  ecomRu,
  guidedPurchaseRu,
  nurOpenBankingRu,
);

export const brandTexts = ru;
