/*
 * Defines the messages that start a visit and report on it. `getStoreInfo` hands over an
 * identified store; the cart saga replies with success or failure, and `identifyStore` waits for
 * either. The two remaining creators set single features of the store.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { ZOVScanGoMenuMessages } from '@/core/enums/ZOVScanGoMenuMessages';
import type { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import type { ScanAndGoStore } from '@/core/models/ScanAndGoStore';

import type { ExtensionInfo } from './StoreExperienceService';

export const GET_STORE_INFO = 'SCAN_STORE.GET_STORE_INFO';
export const GET_STORE_INFO_SUCCESS = 'SCAN_STORE.GET_STORE_INFO_SUCCESS';
export const GET_STORE_INFO_FAILED = 'SCAN_STORE.GET_STORE_INFO_FAILED';
export const STORE_HAS_MENU_VIRTUAL = 'SCAN_STORE.STORE_HAS_MENU_VIRTUAL';
export const STORE_HAS_PAYMENT_VALIDATION = 'SCAN_STORE.STORE_HAS_PAYMENT_VALIDATION';

/** Content of the QR code at a store's entrance. */
export interface StoreCode {
  readonly storeId: string | number;
  /** Id of a scan-and-go area in the store. */
  readonly extensionId: string | number;
}

/**
 * What identification yields before a cart exists: the scanned code, the mode derived from the
 * answer, and the answer itself.
 */
export interface IdentifiedStore {
  readonly qrData: StoreCode;
  readonly mode: ZOVScanGoModes;
  readonly extensionInfo: ExtensionInfo;
}

/**
 * Both values travel together, so the flag and the text for its absence can't come from different
 * answers.
 */
interface MenuState {
  readonly hasVirtualMenu: boolean;
  readonly errorText: ZOVScanGoMenuMessages;
}

/** Opens the customer's cart in the identified store. */
export const getStoreInfo = ({ qrData, mode, extensionInfo }: IdentifiedStore) =>
  ({ type: GET_STORE_INFO, payload: { qrData, mode, extensionInfo } }) as const;
export const getStoreInfoSuccess = (storeInfo: ScanAndGoStore) =>
  ({ type: GET_STORE_INFO_SUCCESS, payload: { storeInfo } }) as const;
/**
 * The payload is the error itself, of unknown type, so narrow it before use.
 */
export const getStoreInfoFailed = (error: unknown) => ({ type: GET_STORE_INFO_FAILED, payload: error }) as const;
export const shouldEnableVirtualMenu = (payload: MenuState) => ({ type: STORE_HAS_MENU_VIRTUAL, payload }) as const;
export const storeHasPaymentValidation = (flag: boolean) =>
  ({ type: STORE_HAS_PAYMENT_VALIDATION, payload: { hasPaymentValidation: flag } }) as const;

/**
 * Reducers switch on this union. It is derived from the module's exports, and the import vanishes
 * when types are erased.
 */
export type ScanStoreAction = ActionsOf<typeof import('./actions')>;
