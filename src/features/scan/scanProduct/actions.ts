import type { ActionsOf } from '@/core/ActionsOf';
import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';

export const ACTION_SCAN_BARCODE = 'SCAN_PRODUCT.ACTION_SCAN_BARCODE';
export const ACTION_SCAN_BARCODE_FINISHED = 'SCAN_PRODUCT.ACTION_SCAN_BARCODE_FINISHED';
export const ACTION_SET_SCAN_PRODUCT_PREVIEW = 'SCAN_PRODUCT.ACTION_SET_SCAN_PRODUCT_PREVIEW';
export const ACTION_ON_CHANGE_QUANTITY = 'SCAN_PRODUCT.ACTION_ON_CHANGE_QUANTITY';
export const ACTION_SET_PREVIEW_FOCUSED = 'SCAN_PRODUCT.ACTION_SET_PREVIEW_FOCUSED';

/** Adds the product of a scanned bar code. */
export const scanProductBarcode = (barcode: string) => ({ type: ACTION_SCAN_BARCODE, payload: { barcode } }) as const;
/** Closes the preview, and lets its code be scanned again. */
export const scanProductBarcodeFinished = () => ({ type: ACTION_SCAN_BARCODE_FINISHED }) as const;
export const setScanProductPreview = (product: ScanAndGoProduct) =>
  ({ type: ACTION_SET_SCAN_PRODUCT_PREVIEW, payload: { product } }) as const;
/** Keeps the preview open after a press on its counter. */
export const onChangeQuantity = () => ({ type: ACTION_ON_CHANGE_QUANTITY }) as const;
/** Keeps the preview open while the keyboard's focus is inside. */
export const setPreviewFocused = (isFocused: boolean) =>
  ({ type: ACTION_SET_PREVIEW_FOCUSED, payload: isFocused }) as const;

export type ScanProductAction = ActionsOf<typeof import('./actions')>;
