import { joinTables } from '@/utils/joinTables';

import { commonTextsRu } from './commonTextsRu';
import { cozivoOrders } from './cozivoOrders';
import { ecomRu } from './ecomRu';
import { fidelityRu } from './fidelityRu';
import { guidedPurchaseRu } from './guidedPurchaseRu';
import { nurOpenBankingRu } from './nurOpenBankingRu';
import { oldTextsRu } from './oldTextsRu';
import { sameHour } from './sameHour';

/** Texts of this brand that override the common ones. */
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
