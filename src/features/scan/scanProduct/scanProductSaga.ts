/*
 * Drives the preview from a scanned code to its closing. A scan asks the cart to add the product,
 * and cart updates are then copied into the preview, which starts the closing delay anew.
 * Finishing resets the preview state, including the remembered code. An emptied cart closes the
 * preview at once.
 */
import { delay, put, take, takeEvery, takeLatest } from 'typed-redux-saga';

import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import {
  ADD_PRODUCT_UNIT_FAILED,
  addProductByCode,
  EMPTY,
  GET_CART_SUCCESS,
  REMOVE_PRODUCT_UNIT_FAILED,
  SET_LOADING,
} from '@/features/scan/scanCart/actions';
import { selectIsCartChanging, selectScanCart } from '@/features/scan/scanCart/selectors';

import {
  ACTION_ON_CHANGE_QUANTITY,
  ACTION_SCAN_BARCODE,
  ACTION_SET_PREVIEW_FOCUSED,
  ACTION_SET_SCAN_PRODUCT_PREVIEW,
  type scanProductBarcode,
  scanProductBarcodeFinished,
  setScanProductPreview,
} from './actions';
import { PREVIEW_MS } from './previewTime';

function* handleScannedBarcode({ payload: { barcode } }: ReturnType<typeof scanProductBarcode>) {
  yield* put(addProductByCode(barcode));
}

/**
 * Failed quantity changes are included, so the customer gets the full time again after one.
 */
const restartsDelay = [
  ACTION_SET_SCAN_PRODUCT_PREVIEW,
  ACTION_ON_CHANGE_QUANTITY,
  ACTION_SET_PREVIEW_FOCUSED,
  ADD_PRODUCT_UNIT_FAILED,
  REMOVE_PRODUCT_UNIT_FAILED,
];

/** Closes the preview after a delay, unless the keyboard's focus is inside. A new code cancels the delay. */
function* closePreviewAfterDelay({ type }: { readonly type: string }) {
  // Reducers run before sagas see an action, so a focus change is already in this state.
  const { isPreviewFocused } = yield* select(({ scanProduct }) => scanProduct);
  // For a new code, arriving here has already cancelled the previous delay through takeLatest;
  // none starts until the product is set.
  if (type === ACTION_SCAN_BARCODE || isPreviewFocused) return;
  yield* delay(PREVIEW_MS);
  // The preview stays open during a cart change. Each SET_LOADING only prompts another check,
  // since it may also announce a start.
  while (yield* select(selectIsCartChanging)) yield* take(SET_LOADING);
  yield* put(scanProductBarcodeFinished());
}

/** Updates the preview with the product's line in the cart. */
function* syncPreviewWithCart() {
  const { addedProduct } = yield* select(({ scanProduct }) => scanProduct);
  // There is no product to compare while it is still being added.
  if (!addedProduct) return;
  const lines = (yield* select(selectScanCart))?.productList ?? [];
  const line = lines.find(({ id }) => id === addedProduct.id);
  // A line that left the cart closes the preview. A quantity going from 1 to 2 replaces the
  // product and so restarts the delay, while an equal quantity does nothing, so an unrelated cart
  // refresh doesn't prolong the preview.
  if (!line) yield* put(scanProductBarcodeFinished());
  else if (line.quantity !== addedProduct.quantity) yield* put(setScanProductPreview(line));
}

function* closePreview() {
  yield* put(scanProductBarcodeFinished());
}

export function* scanProductSaga() {
  yield* takeEvery(ACTION_SCAN_BARCODE, guarded(handleScannedBarcode, scanProductBarcodeFinished));
  yield* takeLatest(
    [...restartsDelay, ACTION_SCAN_BARCODE],
    guarded(closePreviewAfterDelay, scanProductBarcodeFinished),
  );
  yield* takeEvery(GET_CART_SUCCESS, guarded(syncPreviewWithCart, scanProductBarcodeFinished));
  yield* takeLatest(EMPTY, guarded(closePreview));
}
