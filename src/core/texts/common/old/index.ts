import { joinTables } from '@/utils/joinTables';

import { aboutOldTexts } from './about';
import { addressOldTexts } from './address';
import { adegaOldTexts } from './adega';
import { appOldTexts } from './app';
import { cartOldTexts } from './cart';
import { catalogueOldTexts } from './catalogue';
import { deliveryOldTexts } from './delivery';
import { departmentsOldTexts } from './departments';
import { expressCashierOldTexts } from './expressCashier';
import { homeOldTexts } from './home';
import { identificationOldTexts } from './identification';
import { kitOldTexts } from './kit';
import { menuOldTexts } from './menu';
import { offerFiltersOldTexts } from './offerFilters';
import { offersOldTexts } from './offers';
import { offerSearchOldTexts } from './offerSearch';
import { ordersOldTexts } from './orders';
import { passwordsOldTexts } from './passwords';
import { preferencesOldTexts } from './preferences';
import { prizesOldTexts } from './prizes';
import { productListsOldTexts } from './productLists';
import { productPageOldTexts } from './productPage';
import { receiptsOldTexts } from './receipts';
import { researchOldTexts } from './research';
import { savedCardsOldTexts } from './savedCards';
import { scanAndGoOldTexts } from './scanAndGo';
import { scannerOldTexts } from './scanner';
import { scheduledPurchaseOldTexts } from './scheduledPurchase';
import { searchOldTexts } from './search';
import { shopAndGoOldTexts } from './shopAndGo';
import { signInOldTexts } from './signIn';
import { signUpOldTexts } from './signUp';
import { storeHomeOldTexts } from './storeHome';
import { storePickerOldTexts } from './storePicker';
import { storesOldTexts } from './stores';
import { supportOldTexts } from './support';

export const oldTexts = joinTables(
  aboutOldTexts,
  addressOldTexts,
  adegaOldTexts,
  appOldTexts,
  cartOldTexts,
  catalogueOldTexts,
  deliveryOldTexts,
  departmentsOldTexts,
  expressCashierOldTexts,
  homeOldTexts,
  identificationOldTexts,
  kitOldTexts,
  menuOldTexts,
  offerFiltersOldTexts,
  offerSearchOldTexts,
  offersOldTexts,
  ordersOldTexts,
  passwordsOldTexts,
  preferencesOldTexts,
  prizesOldTexts,
  productListsOldTexts,
  productPageOldTexts,
  receiptsOldTexts,
  researchOldTexts,
  savedCardsOldTexts,
  scanAndGoOldTexts,
  scannerOldTexts,
  scheduledPurchaseOldTexts,
  searchOldTexts,
  shopAndGoOldTexts,
  signInOldTexts,
  signUpOldTexts,
  storeHomeOldTexts,
  storePickerOldTexts,
  storesOldTexts,
  supportOldTexts,
);
