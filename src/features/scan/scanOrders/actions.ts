/*
 * Defines the actions that carry purchases between screens, saga and reducer. List and detail each
 * have a request, a success and a failure; the screens dispatch the requests, and the saga answers
 * with one of the other two. A reset returns the state to its start.
 */
import type { PageRecord } from '@/components/lists/PaginationLabels';
import type { ActionsOf } from '@/core/ActionsOf';
import type { ScanGoOrderDetailModel } from '@/core/models/ScanGoOrderDetailModel';
import type { ScanGoOrderListModel } from '@/core/models/ScanGoOrderListModel';

/**
 * The const assertion keeps the exact text as the type, such as "SCAN_GO_ORDERS.FETCH_ORDERS"
 * instead of string. The reducer's switch needs this to narrow the payload.
 */
const typeOf = <Name extends string>(name: Name) => `SCAN_GO_ORDERS.${name}` as const;

export const FETCH_ORDERS = typeOf('FETCH_ORDERS');
export const FETCH_ORDERS_SUCCESS = typeOf('FETCH_ORDERS_SUCCESS');
export const FETCH_ORDERS_FAILED = typeOf('FETCH_ORDERS_FAILED');
export const RESET_ORDERS_STATE = typeOf('RESET_ORDERS_STATE');
export const FETCH_ORDER_DETAIL = typeOf('FETCH_ORDER_DETAIL');
export const FETCH_ORDER_DETAIL_SUCCESS = typeOf('FETCH_ORDER_DETAIL_SUCCESS');
export const FETCH_ORDER_DETAIL_FAILED = typeOf('FETCH_ORDER_DETAIL_FAILED');

/** Position of a page among all purchases; `number` starts at 0. */
export interface OrdersPage extends PageRecord {
  readonly totalPages: number;
}

export const fetchScanGoOrders = (page: number) => ({ type: FETCH_ORDERS, payload: { page } }) as const;
/**
 * The payload's keys are also the names of state fields, because the reducer spreads it; renaming
 * one here means renaming it there.
 */
export const fetchScanGoOrdersSuccess = (orders: readonly ScanGoOrderListModel[], pagination: OrdersPage) =>
  ({ type: FETCH_ORDERS_SUCCESS, payload: { orders, pagination } }) as const;
export const fetchScanGoOrdersFailed = () => ({ type: FETCH_ORDERS_FAILED }) as const;
export const resetOrdersState = () => ({ type: RESET_ORDERS_STATE }) as const;
/** Opens a purchase; the fields from the list are shown at once. */
export const fetchScanGoOrderDetail = (order: ScanGoOrderListModel) =>
  ({ type: FETCH_ORDER_DETAIL, payload: { preFetchedOrder: order } }) as const;
export const fetchScanGoOrderDetailSuccess = (order: ScanGoOrderDetailModel) =>
  ({ type: FETCH_ORDER_DETAIL_SUCCESS, payload: { order } }) as const;
export const fetchScanGoOrderDetailFailed = () => ({ type: FETCH_ORDER_DETAIL_FAILED }) as const;

/**
 * Derived from this module's own exports, so a new action creator has to be exported to become
 * part of the union.
 */
export type ScanOrdersAction = ActionsOf<typeof import('./actions')>;
