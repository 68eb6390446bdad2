/*
 * Answers a product search with the prices of the identified store. The saga reads the store from
 * the scan state, asks the catalogue service, and puts the product into the page's reducer.
 */
import { call, delay, put, takeLatest } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { ProductService } from '@/features/catalogue/products/ProductService';
import { selectScanStore } from '@/features/scan/scanStore/selectors';

import {
  SCAN_SEARCH_PRODUCT_BY_ID,
  type searchScangoProductById,
  searchScangoProductByIdFailed,
  searchScangoProductByIdSuccess,
} from './actions';

/** Rendering the page during its opening animation would make that stutter. */
const SLIDE_MS = 500;

const products = new ProductService();

function* searchProduct({ payload: { productId } }: ReturnType<typeof searchScangoProductById>) {
  const { storeInfo, currentMode } = yield* select(selectScanStore);
  // During a visit the prices come from the cart.
  if (currentMode) return;
  // A null store id becomes undefined before it reaches the service.
  const answer = yield* call(() =>
    products.searchProduct(productId, storeInfo.storeId ?? undefined, ZOVEcomTypeEnum.SCANGO, undefined),
  );
  if (!answer?.content) throw new Error('the answer holds no product');
  // Counts from the answer, not from the tap: an answer after 300 ms is shown after 800 ms.
  yield* delay(SLIDE_MS);
  yield* put(searchScangoProductByIdSuccess(new ScanAndGoProduct(answer.content as object)));
}

export function* productDetailSaga() {
  // A newer search cancels the running one, so a late answer can't replace the product opened
  // last.
  yield* takeLatest(SCAN_SEARCH_PRODUCT_BY_ID, guarded(searchProduct, searchScangoProductByIdFailed));
}
