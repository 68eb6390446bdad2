import { joinTables } from '@/utils/joinTables';

import { commonTexts } from './common/commonTexts';
import { ecomCommon } from './common/ecomCommon';
import { fidelityCommon } from './common/fidelityCommon';
import { guidedPurchaseCommon } from './common/guidedPurchaseCommon';
import { nurOpenBankingCommon } from './common/nurOpenBankingCommon';
import { oldTexts } from './common/oldTexts';
import { sentryCommon } from './common/sentryCommon';
import { storeExperienceCommon } from './common/storeExperienceCommon';

/** Both brands' texts; a later table replaces the text of a key that an earlier one defines. */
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
