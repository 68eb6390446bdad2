import { joinTables } from '@/utils/joinTables';

import { commonTexts } from './common/commonTexts';
import { ecomCommon } from './common/ecomCommon';
import { fidelityCommon } from './common/fidelityCommon';
import { guidedPurchaseCommon } from './common/guidedPurchaseCommon';
import { nurOpenBankingCommon } from './common/nurOpenBankingCommon';
import { oldTexts } from './common/oldTexts';
import { sentryCommon } from './common/sentryCommon';
import { storeExperienceCommon } from './common/storeExperienceCommon';

/** Texts of both brands. If several tables define a key, the last one wins. */
export const common = joinTables(
  oldTexts,
  commonTexts,
  fidelityCommon,
  storeExperienceCommon,
  ecomCommon,
  guidedPurchaseCommon,
  nurOpenBankingCommon,
  sentryCommon,
);
