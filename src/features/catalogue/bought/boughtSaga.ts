/*
 * Loads the bought products in two requests: the first finds what the customer buys most, and the
 * second sends that content back to get prices for the sales store. The screen opens before the
 * requests, so the customer sees it loading meanwhile. The result or the failure goes to the
 * reducer as an action.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { readPricedProducts } from '@/core/models/readProducts';
import { pushToAlreadyBoughtAdega } from '@/core/navigation/adegaStack';
import { pushToAlredyBought } from '@/core/navigation/ecomStack';
import { guarded } from '@/core/saga';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';

import { FETCH_BOUGHT_PRODUCTS, fetchBoughtProductsFailed, fetchBoughtProductsSuccess } from './actions';
import { BoughtService } from './BoughtService';

const service = new BoughtService();

function* loadBoughtProducts() {
  const running = yield* select(selectCurrentRunning);
  // No list is requested for this shop. The failure ends the loading state that the fetch action
  // began, and no screen opens.
  if (running === ZOVEcomTypeEnum.SHOPGO) {
    yield* put(fetchBoughtProductsFailed());
    return;
  }
  const isWineStore = running === ZOVEcomTypeEnum.ADEGA;
  // Shops other than the wine store that get this far use the grocery store's list.
  const ecomType = isWineStore ? ZOVEcomTypeEnum.ADEGA : ZOVEcomTypeEnum.STORE;
  yield* call(isWineStore ? pushToAlreadyBoughtAdega : pushToAlredyBought);

  const storeId = yield* select(selectSalesStoreId);
  const skus = yield* call([service, service.getBoughtProductsSku], ecomType);
  const user = yield* select(selectUser);
  const prices = yield* call([service, service.getBoughtProducts], skus.content, storeId, user?.ruvix, ecomType);
  yield* put(fetchBoughtProductsSuccess(readPricedProducts(prices.content)));
}

export function* boughtSaga() {
  // A new fetch cancels the one still running, so an older answer can't overwrite a newer one. An
  // error on the way ends in the failed action.
  yield* takeLatest(FETCH_BOUGHT_PRODUCTS, guarded(loadBoughtProducts, fetchBoughtProductsFailed));
}
