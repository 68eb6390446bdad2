import type { ActionsOf } from '@/core/ActionsOf';
import type { FieldErrors } from '@/core/form/actions';
import type { AddressRecord } from '@/core/models/Address';

export const FETCH_ADDRESSES = 'ADDRESSES.FETCH_ADDRESSES';
export const FETCH_ADDRESSES_SUCCESS = 'ADDRESSES.FETCH_ADDRESSES_SUCCESS';
export const FETCH_ADDRESSES_FAILED = 'ADDRESSES.FETCH_ADDRESSES_FAILED';
export const CHOOSE = 'ADDRESSES.CHOOSE';
export const UPDATE_ACTUAL_ADDRESS = 'ADDRESSES.UPDATE_ACTUAL_ADDRESS';
export const SAVE_ADDRESS = 'ADDRESSES.SAVE_ADDRESS';
export const SAVE_ADDRESS_SUCCESS = 'ADDRESSES.SAVE_ADDRESS_SUCCESS';
export const SAVE_ADDRESS_FAILED = 'ADDRESSES.SAVE_ADDRESS_FAILED';
export const ON_ZIP_CODE_COMPLETE = 'ADDRESSES.ON_ZIP_CODE_COMPLETE';
export const ON_ZIP_CODE_SUCCESS = 'ADDRESSES.ON_ZIP_CODE_SUCCESS';
export const ON_ZIP_CODE_FAILED = 'ADDRESSES.ON_ZIP_CODE_FAILED';
export const ON_NAME_ADDRESS_FAILED = 'ADDRESSES.ON_NAME_ADDRESS_FAILED';
export const CONFIRM = 'ADDRESSES.CONFIRM';
export const CLEAR_ERROR = 'ADDRESSES.CLEAR_ERROR';
export const CLOSE_ALERT_CEP_ERROR = 'ADDRESSES.CLOSE_ALERT_CEP_ERROR';
export const CLOSE_ALERT_NAME_ADDRESS_ERROR = 'ADDRESSES.CLOSE_ALERT_NAME_ADDRESS_ERROR';
export const CLEAR_HAS_CEP = 'ADDRESSES.CLEAR_HAS_CEP';
export const LOCK_ADDRESS_FIELDS = 'ADDRESSES.LOCK_ADDRESS_FIELDS';

/** Loads the saved addresses. A customer without any is led to the form, except on the loyalty home. */
export const fetchAddresses = (fromHomeFidelity = false) =>
  ({ type: FETCH_ADDRESSES, payload: { fromHomeFidelity } }) as const;
export const fetchAddressesSuccess = (addresses: readonly AddressRecord[]) =>
  ({ type: FETCH_ADDRESSES_SUCCESS, payload: addresses }) as const;
/** Without an error the customer has no addresses; otherwise the request failed. */
export const fetchAddressesFailed = (error?: unknown) =>
  ({ type: FETCH_ADDRESSES_FAILED, hasRequestFailed: error !== undefined }) as const;
/** Selects an address in the list; `confirm` makes it the current one. */
export const choose = (address: AddressRecord) => ({ type: CHOOSE, payload: address }) as const;
export const confirm = (address: AddressRecord, isDriveThruSelected = false) =>
  ({ type: CONFIRM, payload: { address, isDriveThruSelected } }) as const;

interface CartDelivery {
  readonly addressId: number;
  readonly deliveryTypeId?: number | undefined;
  /** Destination of goods from marketplace sellers when the cart is picked up. */
  readonly dynamicAddressId?: number | undefined;
}
/** Dispatched when the cart's delivery was changed elsewhere. */
export const updateActualAddress = (delivery: CartDelivery) =>
  ({ type: UPDATE_ACTUAL_ADDRESS, payload: delivery }) as const;

interface Save {
  readonly data: Partial<AddressRecord>;
  readonly resolve: () => void;
  readonly reject: (errors: FieldErrors) => void;
}
export const saveAddress = (save: Save) => ({ type: SAVE_ADDRESS, payload: save }) as const;
export const saveAddressSuccess = (address: AddressRecord) =>
  ({ type: SAVE_ADDRESS_SUCCESS, payload: address }) as const;
export const saveAddressFailed = () => ({ type: SAVE_ADDRESS_FAILED }) as const;

/** Expects the eight digits without a hyphen. */
export const onZipCodeComplete = (zipCode: string) => ({ type: ON_ZIP_CODE_COMPLETE, payload: zipCode }) as const;
export const onZipCodeSuccess = (found: { readonly hasStreet: boolean; readonly hasNeighborhood: boolean }) =>
  ({ type: ON_ZIP_CODE_SUCCESS, payload: found }) as const;
/**
 * Lets the customer enter the address by hand. `isUnknown` tells that the back-end doesn't know the postal code;
 * otherwise the request failed.
 */
export const onZipCodeFailed = (isUnknown: boolean) => ({ type: ON_ZIP_CODE_FAILED, payload: isUnknown }) as const;
export const onNameAddressFailed = () => ({ type: ON_NAME_ADDRESS_FAILED }) as const;
export const clearError = () => ({ type: CLEAR_ERROR }) as const;
export const closeAlertCepError = () => ({ type: CLOSE_ALERT_CEP_ERROR }) as const;
export const closeAlertNameAddressError = () => ({ type: CLOSE_ALERT_NAME_ADDRESS_ERROR }) as const;
export const clearHasCep = () => ({ type: CLEAR_HAS_CEP }) as const;
/** Locks street and district before an address is edited, since its postal code determined them. */
export const lockAddressFields = () => ({ type: LOCK_ADDRESS_FIELDS }) as const;

export type AddressesAction = ActionsOf<typeof import('./actions')>;
