/*
 * Holds the loaded page of purchases and the one that is opened. List and detail have separate
 * loading flags, so they load independently, while hasError belongs to the list alone. A detail
 * first shows what the list knew and is then replaced by the full purchase.
 */
import { ScanGoOrderDetailModel } from '@/core/models/ScanGoOrderDetailModel';
import type { ScanGoOrderListModel } from '@/core/models/ScanGoOrderListModel';

import {
  FETCH_ORDER_DETAIL,
  FETCH_ORDER_DETAIL_FAILED,
  FETCH_ORDER_DETAIL_SUCCESS,
  FETCH_ORDERS,
  FETCH_ORDERS_FAILED,
  FETCH_ORDERS_SUCCESS,
  type OrdersPage,
  RESET_ORDERS_STATE,
  type ScanOrdersAction,
} from './actions';

export interface ScanOrdersState {
  readonly orders: readonly ScanGoOrderListModel[];
  /**
   * An empty object until the first page arrives; the list screen looks for "number" in it to tell
   * the two apart.
   */
  readonly pagination: OrdersPage | Record<string, never>;
  readonly isLoadingOrders: boolean;
  readonly hasError: boolean;
  /** The fields from the list, until the products are loaded. */
  readonly orderDetail: ScanGoOrderListModel & Pick<Partial<ScanGoOrderDetailModel>, 'products'>;
  readonly isLoadingOrderDetail: boolean;
}

declare module '@/core/state' {
  interface RootState {
    scanOrders: ScanOrdersState;
  }
}

const initial: ScanOrdersState = {
  orders: [],
  pagination: {},
  isLoadingOrders: false,
  hasError: false,
  orderDetail: new ScanGoOrderDetailModel(),
  isLoadingOrderDetail: false,
};

export function ScanGoOrdersReducer(state = initial, action: ScanOrdersAction): ScanOrdersState {
  switch (action.type) {
    case FETCH_ORDERS:
      // Empties the list but keeps the pagination, so the pager stays in place while another page
      // loads.
      return { ...state, isLoadingOrders: true, orders: [], hasError: false };
    case FETCH_ORDERS_SUCCESS:
      // Spreads orders and pagination, so the payload's names must match the state's.
      return { ...state, ...action.payload, isLoadingOrders: false, hasError: false };
    case FETCH_ORDERS_FAILED:
      return { ...state, isLoadingOrders: false, hasError: true, orders: [] };
    case FETCH_ORDER_DETAIL:
      return { ...state, orderDetail: action.payload.preFetchedOrder, isLoadingOrderDetail: true };
    case FETCH_ORDER_DETAIL_SUCCESS:
      return { ...state, orderDetail: action.payload.order, isLoadingOrderDetail: false };
    case FETCH_ORDER_DETAIL_FAILED:
      // Keeps the fields taken from the list; just the loading ends.
      return { ...state, isLoadingOrderDetail: false };
    case RESET_ORDERS_STATE:
      return initial;
    default:
      return state;
  }
}
