import { oldTexts } from './common/oldTexts';
import { commonTexts } from './common/commonTexts';
import { fidelityCommon } from './common/fidelityCommon';
import { storeExperienceCommon } from './common/storeExperienceCommon';
import { ecomCommon } from './common/ecomCommon';
import { guidedPurchaseCommon } from './common/guidedPurchaseCommon';
import { nurOpenBankingCommon } from './common/nurOpenBankingCommon';
import { sentryCommon } from './common/sentryCommon';
import type { Texts } from './Texts';

/** Both brands' texts; a later table replaces the text of a key that an earlier one defines. */
export const common: Texts = {
  ...oldTexts,
  ...commonTexts,
  ...fidelityCommon,
  ...storeExperienceCommon,
  ...ecomCommon,
  ...guidedPurchaseCommon,
  ...nurOpenBankingCommon,
  ...sentryCommon,
};
