import { joinTables } from '@/utils/joinTables';

import { aboutOldTexts } from './about';
import { appOldTexts } from './app';
import { deliveryOldTexts } from './delivery';
import { expressCashierOldTexts } from './expressCashier';
import { homeOldTexts } from './home';
import { identificationOldTexts } from './identification';
import { kitOldTexts } from './kit';
import { menuOldTexts } from './menu';
import { offersOldTexts } from './offers';
import { passwordsOldTexts } from './passwords';
import { receiptsOldTexts } from './receipts';
import { signInOldTexts } from './signIn';
import { storesOldTexts } from './stores';
import { supportOldTexts } from './support';

export const oldTextsKe = joinTables(
  aboutOldTexts,
  appOldTexts,
  deliveryOldTexts,
  expressCashierOldTexts,
  homeOldTexts,
  identificationOldTexts,
  kitOldTexts,
  menuOldTexts,
  offersOldTexts,
  passwordsOldTexts,
  receiptsOldTexts,
  signInOldTexts,
  storesOldTexts,
  supportOldTexts,
);
