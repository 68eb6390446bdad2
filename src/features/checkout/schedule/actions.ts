import type { ActionsOf } from '@/core/ActionsOf';
import type { OrderModel } from '@/core/models/OrderModel';
import type { FreightValue } from '@/core/models/ScheduleModel';
import type { DeliveryOption } from '@/features/checkout/deliveryOptions/DeliveryOption';

import type { ScheduleEntry, ScheduleState } from './DeliveryScheduleReducer';

export const FETCH_SCHEDULE_START = 'DELIVERY_SCHEDULE.FETCH_SCHEDULE_START';
export const FETCH_SCHEDULE_SUCCESS = 'DELIVERY_SCHEDULE.FETCH_SCHEDULE_SUCCESS';
export const FETCH_SCHEDULE_FAILED = 'DELIVERY_SCHEDULE.FETCH_SCHEDULE_FAILEDs';
export const SELECT_DAY = 'DELIVERY_SCHEDULE.SELECT_DAY';
export const SELECT_HOUR = 'DELIVERY_SCHEDULE.SELECT_HOUR';
export const FETCH_SCHEDULE_OPTIONS_SUCCESS = 'DELIVERY_SCHEDULE.FETCH_SCHEDULE_OPTIONS_SUCCESS';
export const UPDATE_SCHEDULE_OPTIONS = 'DELIVERY_SCHEDULE.UPDATE_SCHEDULE_OPTIONS';
export const CLEAR_DAY_HOUR_SELECTION = 'DELIVERY_SCHEDULE.CLEAR_DAY_HOUR_SELECTION';
export const FECTH_PRODUCT_SCHEDULED_OPTIONS_1P = 'DELIVERY_SCHEDULE.FECTH_PRODUCT_SCHEDULED_OPTIONS_1P';
export const FECTH_PRODUCT_SCHEDULED_OPTIONS_3P = 'DELIVERY_SCHEDULE.FECTH_PRODUCT_SCHEDULED_OPTIONS_3P';
export const FETCH_PRODUCT_SCHEDULED_OPTIONS_CD_NAL = 'DELIVERY_SCHEDULE.FETCH_PRODUCT_SCHEDULED_OPTIONS_CD_NAL';
export const CLEAR_PRODUCT_SCHEDULED_OPTIONS = 'DELIVERY_SCHEDULE.CLEAR_PRODUCT_SCHEDULED_OPTIONS';
export const VALIDATE_SELECTED_SCHEDULE = 'DELIVERY_SCHEDULE.VALIDATE_SELECTED_SCHEDULE';
export const VALIDATE_SELECTED_SCHEDULE_FAILED = 'DELIVERY_SCHEDULE.VALIDATE_SELECTED_SCHEDULE_FAILED';
export const FETCH_DELIVERY_OPTION_SCHEDULE = 'DELIVERY_SCHEDULE.FETCH_DELIVERY_OPTION_SCHEDULE';
export const RESTORE_SCHEDULE = 'DELIVERY_SCHEDULE.RESTORE_SCHEDULE';

/** Loads which delivery options have free slots. */
export const fetchScheduleStart = (payload?: unknown) => ({ type: FETCH_SCHEDULE_START, payload }) as const;
export const fetchScheduleSuccess = (found: Partial<ScheduleState>) =>
  ({ type: FETCH_SCHEDULE_SUCCESS, payload: found }) as const;
/** Without an error there is no free slot; otherwise the request failed. */
export const fetchScheduleFailed = (error?: unknown) =>
  ({ type: FETCH_SCHEDULE_FAILED, hasRequestFailed: error !== undefined }) as const;
export const selectDay = (day: string) => ({ type: SELECT_DAY, payload: day }) as const;
export const selectHour = (hour: FreightValue) => ({ type: SELECT_HOUR, payload: hour }) as const;
export const fetchScheduleOptionsSuccess = (options: readonly ScheduleEntry[]) =>
  ({ type: FETCH_SCHEDULE_OPTIONS_SUCCESS, payload: options }) as const;
/** Like `fetchScheduleStart`, but without a loading state. */
export const updateScheduleOptions = () => ({ type: UPDATE_SCHEDULE_OPTIONS }) as const;
export const clearDayHourSelection = () => ({ type: CLEAR_DAY_HOUR_SELECTION }) as const;

interface ProductOf1P {
  readonly zipCode: string;
  readonly storeId?: number | undefined;
  readonly deliveryTypeId?: number | undefined;
  readonly isNal?: boolean | undefined;
}
interface QuotedProducts {
  readonly zipCode: string;
  readonly products: readonly { readonly id: string | number; readonly quantity: number }[];
}

// Load the delivery options for a product's page: sold by the store, sold by a marketplace seller, or sent by the
// distribution centre.
export const fetchProductScheduleOption1P = (product: ProductOf1P) =>
  ({ type: FECTH_PRODUCT_SCHEDULED_OPTIONS_1P, ...product }) as const;
export const fetchProductScheduleOption3P = (quote: QuotedProducts & { readonly sellerId: string | number }) =>
  ({ type: FECTH_PRODUCT_SCHEDULED_OPTIONS_3P, ...quote }) as const;
export const fetchProductScheduleOptionCDNal = (quote: QuotedProducts & { readonly storeId: string | number }) =>
  ({ type: FETCH_PRODUCT_SCHEDULED_OPTIONS_CD_NAL, ...quote }) as const;
export const clearProductDeliveryOptions = () => ({ type: CLEAR_PRODUCT_SCHEDULED_OPTIONS }) as const;

/** Opens the payment if the selected slot is still free. */
export const validateSelectedSchedule = (callbacks: { readonly onFail?: () => void } = {}) =>
  ({ type: VALIDATE_SELECTED_SCHEDULE, payload: callbacks }) as const;
export const validateSelectedScheduleFailed = () => ({ type: VALIDATE_SELECTED_SCHEDULE_FAILED }) as const;

interface OfOption {
  readonly deliveryOption: DeliveryOption | null;
  readonly isNal?: boolean | undefined;
  /** A placed order whose slots are loaded instead of the cart's. */
  readonly order?: OrderModel | undefined;
  /** Called when no slot is left. */
  readonly onEmpty?: () => void;
}
/** Loads the days and hours of a delivery option. */
export const fetchDeliveryOptionSchedule = (request: OfOption) =>
  ({ type: FETCH_DELIVERY_OPTION_SCHEDULE, payload: request }) as const;

/** Restores the cart's slot after an order was rescheduled. */
export const restoreSchedule = (kept: ScheduleState) => ({ type: RESTORE_SCHEDULE, payload: kept }) as const;

export type ScheduleAction = ActionsOf<typeof import('./actions')>;
