import type { StoreDeliveryModel } from '@/models/StoreDeliveryModel';

export const TRY_TO_NAVIGATE_TO_ECOM = 'DELIVERY_OPTIONS.TRY_TO_NAVIGATE_TO_ECOM';
export const LOAD_DELIVERY_OPTIONS_SUCCESS = 'DELIVERY_OPTIONS.LOAD_DELIVERY_OPTIONS_SUCCESS';
export const SET_DELIVERY_OPTION = 'DELIVERY_OPTIONS.SET_DELIVERY_OPTION';
export const SELECT_DELIVERY = 'DELIVERY_OPTIONS_SELECT.SELECT_DELIVERY';
export const DELIVERY_OPTIONS_FAILED = 'DELIVERY_OPTIONS_SELECT.DELIVERY_OPTIONS_FAILED';

export const tryToNavigateToEcom = () => ({ type: TRY_TO_NAVIGATE_TO_ECOM }) as const;
/** The ways to get the goods at the customer's address. */
export const loadDeliveryOptionsSuccess = (options: readonly object[]) =>
  ({ type: LOAD_DELIVERY_OPTIONS_SUCCESS, payload: options }) as const;
/** Makes it the delivery of the basket. */
export const setDeliveryOption = (option: StoreDeliveryModel) =>
  ({ type: SET_DELIVERY_OPTION, payload: option }) as const;
/** Marks it among the options offered. */
export const select = (option: StoreDeliveryModel) => ({ type: SELECT_DELIVERY, payload: option }) as const;
export const failed = () => ({ type: DELIVERY_OPTIONS_FAILED }) as const;
