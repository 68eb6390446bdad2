import type { ActionsOf } from '@/core/ActionsOf';
import type { AddressRecord } from '@/core/models/Address';

import type { DeliveryOption } from './DeliveryOption';

export const LOAD_DELIVERY_OPTIONS_SUCCESS = 'DELIVERY_OPTIONS.LOAD_DELIVERY_OPTIONS_SUCCESS';
export const SET_DELIVERY_OPTION = 'DELIVERY_OPTIONS.SET_DELIVERY_OPTION';
export const SET_DELIVERY_OPTIONS = 'DELIVERY_OPTIONS.SET_DELIVERY_OPTIONS';
export const CONFIRM_DELIVERY_OPTION = 'DELIVERY_OPTIONS.CONFIRM_DELIVERY_OPTION';
export const CONFIRM_DELIVERY_OPTION_SUCCESS = 'DELIVERY_OPTIONS.CONFIRM_DELIVERY_OPTION_SUCCESS';
export const CONFIRM_DELIVERY_OPTION_FAILED = 'DELIVERY_OPTIONS.CONFIRM_DELIVERY_OPTION_FAILED';
export const UPDATE_DELIVERY_OPTION = 'DELIVERY_OPTIONS.UPDATE_DELIVERY_OPTION';
export const UPDATE_DELIVERY_OPTION_SUCCESS = 'DELIVERY_OPTIONS.UPDATE_DELIVERY_OPTION_SUCCESS';
export const RESET_TO_DELIVERY_SCREEN = 'DELIVERY_OPTIONS.RESET_TO_DELIVERY_SCREEN';
export const TRY_TO_NAVIGATE_TO_ECOM = 'DELIVERY_OPTIONS.TRY_TO_NAVIGATE_TO_ECOM';
export const SAVE_LAST_REQUEST_FETCH_OPTIONS = 'DELIVERY_OPTIONS.SAVE_LAST_REQUEST_FETCH_OPTIONS';
export const NAVIGATE_TO_FIDELITY_DELIVERY_OPTIONS = 'DELIVERY_OPTIONS.NAVIGATE_TO_FIDELITY_DELIVERY_OPTIONS';
export const EXIT_FIDELITY_DELIVERY_OPTIONS = 'DELIVERY_OPTIONS.EXIT_FIDELITY_DELIVERY_OPTIONS';
export const FETCH_LAST_SELECTED_MODALITY_ON_BASKET = 'DELIVERY_OPTIONS.FETCH_LAST_SELECTED_MODALITY_ON_BASKET';

export const SELECT_DELIVERY = 'DELIVERY_OPTIONS_SELECT.SELECT_DELIVERY';
export const SELECT_DELIVERY_ON_HOME_FIDELITY = 'DELIVERY_OPTIONS_SELECT.SELECT_DELIVERY_ON_HOME_FIDELITY';
export const NOTHING_IS_DELIVERED = 'DELIVERY_OPTIONS_SELECT.NOTHING_IS_DELIVERED';
export const DELIVERY_OPTIONS_FAILED = 'DELIVERY_OPTIONS_SELECT.DELIVERY_OPTIONS_FAILED';

type Option = DeliveryOption | null | undefined;
type Options = readonly DeliveryOption[];

/** Stores the delivery options for the customer's address. `selected` is by default the first that is available. */
export const loadDeliveryOptionsSuccess = (options: Options, selected?: Option) =>
  ({ type: LOAD_DELIVERY_OPTIONS_SUCCESS, payload: options, selected }) as const;
/** Sets the delivery of the basket. */
export const setDeliveryOption = (option: DeliveryOption) => ({ type: SET_DELIVERY_OPTION, payload: option }) as const;
/** Replaces the options on the delivery screen, where `selected` works in the same way. */
export const setDeliveryOptions = (options: Options, selected?: Option) =>
  ({ type: SET_DELIVERY_OPTIONS, payload: options, selected }) as const;
/** Sets up a basket with this delivery, and opens the shop. */
export const confirmDeliveryOption = ({ option }: { readonly option: DeliveryOption }) =>
  ({ type: CONFIRM_DELIVERY_OPTION, payload: { option } }) as const;
export const confirmDeliveryOptionSuccess = () => ({ type: CONFIRM_DELIVERY_OPTION_SUCCESS }) as const;
export const confirmDeliveryOptionFailed = () => ({ type: CONFIRM_DELIVERY_OPTION_FAILED }) as const;
/** Dispatched when the basket's delivery was changed elsewhere. Without an address it is a pick-up. */
export const updateDeliveryOption = (delivery: {
  readonly deliveryTypeId?: number | undefined;
  readonly address?: AddressRecord | undefined;
}) => ({ type: UPDATE_DELIVERY_OPTION, payload: delivery }) as const;
export const updateDeliveryOptionSuccess = (option: Option) =>
  ({ type: UPDATE_DELIVERY_OPTION_SUCCESS, payload: option }) as const;
/** Leads to the delivery screen, since the delivery is no longer valid. */
export const resetToDeliveryScreen = () => ({ type: RESET_TO_DELIVERY_SCREEN }) as const;
export const tryToNavigateToEcom = () => ({ type: TRY_TO_NAVIGATE_TO_ECOM }) as const;
export const saveLastRequestFetchOptions = (request: {
  readonly zipCode: string;
  readonly department: string | null;
}) => ({ type: SAVE_LAST_REQUEST_FETCH_OPTIONS, payload: { ...request, loadedAt: Date.now() } }) as const;
/** Leads from the loyalty home to the delivery screen, and back after the choice. */
export const navigateToFidelityDeliveryOptions = () => ({ type: NAVIGATE_TO_FIDELITY_DELIVERY_OPTIONS }) as const;
export const exitFidelityDeliveryOptionsFlux = () => ({ type: EXIT_FIDELITY_DELIVERY_OPTIONS }) as const;

export interface BasketDelivery {
  readonly id: string | number;
  readonly zipCode: string;
  readonly deliveryTypeId: number;
  readonly storeId: number;
  /** Whether the customer picks it up. */
  readonly specialDelivery: boolean;
}
/** Finds the delivery of an open basket for the loyalty home. */
export const fetchLastSelectedModalityOnBasket = (basket?: BasketDelivery | null) =>
  ({ type: FETCH_LAST_SELECTED_MODALITY_ON_BASKET, payload: { basket } }) as const;

/** Selects an option on the delivery screen. */
export const select = (option: Option) => ({ type: SELECT_DELIVERY, payload: option }) as const;
export const selectOnHomeFidelity = (option: Option) =>
  ({ type: SELECT_DELIVERY_ON_HOME_FIDELITY, payload: option }) as const;
/** Dispatched when the open store doesn't deliver to the address. */
export const nothingIsDelivered = () => ({ type: NOTHING_IS_DELIVERED }) as const;
export const failed = () => ({ type: DELIVERY_OPTIONS_FAILED }) as const;

export type DeliveryOptionsAction = ActionsOf<typeof import('./actions')>;
