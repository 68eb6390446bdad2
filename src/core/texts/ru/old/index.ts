import { joinTables } from '@/utils/joinTables';

import { adegaOldTexts } from './adega';
import { appOldTexts } from './app';
import { deliveryOldTexts } from './delivery';
import { homeOldTexts } from './home';
import { identificationOldTexts } from './identification';
import { kitOldTexts } from './kit';
import { mealKitOldTexts } from './mealKit';
import { menuOldTexts } from './menu';
import { offersOldTexts } from './offers';
import { passwordsOldTexts } from './passwords';
import { receiptsOldTexts } from './receipts';
import { signInOldTexts } from './signIn';
import { storesOldTexts } from './stores';
import { supportOldTexts } from './support';

export const oldTextsRu = joinTables(
  adegaOldTexts,
  appOldTexts,
  deliveryOldTexts,
  homeOldTexts,
  identificationOldTexts,
  kitOldTexts,
  mealKitOldTexts,
  menuOldTexts,
  offersOldTexts,
  passwordsOldTexts,
  receiptsOldTexts,
  signInOldTexts,
  storesOldTexts,
  supportOldTexts,
);
