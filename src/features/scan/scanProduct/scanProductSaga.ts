import { delay, put, take, takeEvery, takeLatest } from 'typed-redux-saga';

import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { addProductByCode, EMPTY, GET_CART_SUCCESS, SET_LOADING } from '@/features/scan/scanCart/actions';

import {
  ACTION_ON_CHANGE_QUANTITY,
  ACTION_SCAN_BARCODE,
  ACTION_SET_SCAN_PRODUCT_PREVIEW,
  type scanProductBarcode,
  scanProductBarcodeFinished,
  setScanProductPreview,
} from './actions';
import { PREVIEW_MS } from './previewTime';

function* handleScannedBarcode({ payload: { barcode } }: ReturnType<typeof scanProductBarcode>) {
  yield* put(addProductByCode(barcode));
}

const selectIsChanging = ({ scanCart }: Parameters<Parameters<typeof select>[0]>[0]) => scanCart.isLoading;

/**
 * Closes the preview after a delay, which each added product and each press on the counter restarts. A new code cancels
 * it.
 */
function* closePreviewAfterDelay({ type }: { readonly type: string }) {
  if (type === ACTION_SCAN_BARCODE) return;
  yield* delay(PREVIEW_MS);
  while (yield* select(selectIsChanging)) yield* take(SET_LOADING);
  yield* put(scanProductBarcodeFinished());
}

/** Updates the preview with the product's line in the cart. */
function* syncPreviewWithCart() {
  const { addedProduct } = yield* select(({ scanProduct }) => scanProduct);
  if (!addedProduct) return;
  const lines = (yield* select(({ scanCart }) => scanCart.actual?.productList)) ?? [];
  const line = lines.find(({ id }) => id === addedProduct.id);
  if (!line) yield* put(scanProductBarcodeFinished());
  else if (line.quantity !== addedProduct.quantity) yield* put(setScanProductPreview(line));
}

function* closePreview() {
  yield* put(scanProductBarcodeFinished());
}

export function* scanProductSaga() {
  yield* takeEvery(ACTION_SCAN_BARCODE, guarded(handleScannedBarcode, scanProductBarcodeFinished));
  yield* takeLatest(
    [ACTION_SET_SCAN_PRODUCT_PREVIEW, ACTION_ON_CHANGE_QUANTITY, ACTION_SCAN_BARCODE],
    guarded(closePreviewAfterDelay, scanProductBarcodeFinished),
  );
  yield* takeEvery(GET_CART_SUCCESS, guarded(syncPreviewWithCart, scanProductBarcodeFinished));
  yield* takeLatest(EMPTY, guarded(closePreview));
}
