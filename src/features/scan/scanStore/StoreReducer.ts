/*
 * Keeps what is known about the store being visited. Identification comes first and sets the QR
 * content, the mode and the store's parameters; the store itself follows once its cart is open.
 * Flags for the coffee menu and the payment check arrive in separate actions. A resumed order
 * brings back saved values over the current ones.
 */
import { ZOVScanGoMenuMessages } from '@/core/enums/ZOVScanGoMenuMessages';
import type { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import { ScanAndGoStore } from '@/core/models/ScanAndGoStore';
import { ORDER_RESUMED, type orderResumed } from '@/features/scan/scanPayment/actions';

import {
  GET_STORE_INFO,
  GET_STORE_INFO_SUCCESS,
  type ScanStoreAction,
  STORE_HAS_MENU_VIRTUAL,
  STORE_HAS_PAYMENT_VALIDATION,
  type StoreCode,
} from './actions';
import type { ExtensionInfo } from './StoreExperienceService';

export interface ScanStoreState {
  /** Store of the current cart. */
  readonly storeInfo: ScanAndGoStore;
  readonly hasVirtualMenu: boolean;
  /** Text key of the reason why the coffee menu isn't available. */
  readonly errorText: ZOVScanGoMenuMessages;
  /** Content of the QR code that started the visit. */
  readonly qrData: Partial<StoreCode>;
  /**
   * The empty tuple is the value before identification; afterwards this is undefined when the
   * store sends no parameters.
   */
  readonly parameters: ExtensionInfo['parameters'] | readonly [];
  /**
   * Null until a store is identified. The product search reads any other value as a running visit.
   */
  readonly currentMode: ZOVScanGoModes | null;
  readonly hasStorePaymentValidation: boolean;
  readonly extensionInfo?: ExtensionInfo;
}

declare module '@/core/state' {
  interface RootState {
    scanStore: ScanStoreState;
  }
}

const initial: ScanStoreState = {
  storeInfo: new ScanAndGoStore(),
  hasVirtualMenu: false,
  errorText: ZOVScanGoMenuMessages.NOT_IMPLEMENTED,
  qrData: {},
  parameters: [],
  currentMode: null,
  hasStorePaymentValidation: false,
};

export function StoreReducer(
  state = initial,
  action: ScanStoreAction | ReturnType<typeof orderResumed>,
): ScanStoreState {
  switch (action.type) {
    case GET_STORE_INFO: {
      const { extensionInfo, qrData, mode } = action.payload;
      // Leaves `storeInfo` untouched, so between this action and the success the mode is already
      // new while the store is still the former one.
      return { ...state, extensionInfo, qrData, currentMode: mode, parameters: extensionInfo.parameters };
    }
    case GET_STORE_INFO_SUCCESS:
      return { ...state, storeInfo: action.payload.storeInfo };
    case STORE_HAS_MENU_VIRTUAL:
      return { ...state, hasVirtualMenu: action.payload.hasVirtualMenu, errorText: action.payload.errorText };
    case STORE_HAS_PAYMENT_VALIDATION:
      return { ...state, hasStorePaymentValidation: action.payload.hasPaymentValidation };
    case ORDER_RESUMED:
      // Fields that the saved state lacks keep their current values.
      return { ...state, ...action.payload.scanStore };
    default:
      return state;
  }
}
