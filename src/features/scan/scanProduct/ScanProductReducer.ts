import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';

import {
  ACTION_SCAN_BARCODE,
  ACTION_SCAN_BARCODE_FINISHED,
  ACTION_SET_PREVIEW_FOCUSED,
  ACTION_SET_SCAN_PRODUCT_PREVIEW,
  type ScanProductAction,
} from './actions';

export interface ScanProductState {
  readonly isPreviewVisible: boolean;
  /** null while the product is being added. */
  readonly addedProduct: ScanAndGoProduct | null;
  /** Code of the product in the preview, which is ignored while the camera still sees it. */
  readonly barcode: string;
  /** The keyboard's focus is inside the preview. */
  readonly isPreviewFocused: boolean;
}

declare module '@/core/state' {
  interface RootState {
    scanProduct: ScanProductState;
  }
}

const initial: ScanProductState = { isPreviewVisible: false, addedProduct: null, barcode: '', isPreviewFocused: false };

export function ScanProductReducer(state = initial, action: ScanProductAction): ScanProductState {
  switch (action.type) {
    case ACTION_SCAN_BARCODE:
      return { ...initial, isPreviewVisible: true, barcode: action.payload.barcode };
    case ACTION_SET_SCAN_PRODUCT_PREVIEW:
      return { ...state, addedProduct: action.payload.product };
    case ACTION_SET_PREVIEW_FOCUSED:
      return { ...state, isPreviewFocused: action.payload };
    case ACTION_SCAN_BARCODE_FINISHED:
      return initial;
    default:
      return state;
  }
}
