import type { ShowcaseData } from '@/core/navigation/shopParams';
import type { OrderModel } from '@/models/OrderModel';

import type { OrdersPage } from './MyOrdersService';

export const FETCH_MY_ORDERS = 'MY_ORDERS.FETCH_MY_ORDERS';
export const FETCH_MY_ORDERS_SUCCESS = 'MY_ORDERS.FETCH_MY_ORDERS_SUCCESS';
export const FETCH_MY_ORDERS_FAILED = 'MY_ORDERS.FETCH_MY_ORDERS_FAILED';
export const FETCH_ORDER = 'MY_ORDERS.FETCH_ORDER';
export const FETCH_ORDER_SUCCESS = 'MY_ORDERS.FETCH_ORDER_SUCCESS';
export const FETCH_ORDER_FAILED = 'MY_ORDERS.FETCH_ORDER_FAILED';
export const ACTION_IN_LOADING = 'MY_ORDERS.ACTION_IN_LOADING';
export const NAVIGATE_TO_RESCHEDULE_SCREEN = 'MY_ORDERS.NAVIGATE_TO_RESCHEDULE_SCREEN';
export const RESCHEDULE_PURCHASE = 'MY_ORDERS.RESCHEDULE_PURCHASE';
export const RESCHEDULE_PURCHASE_SUCCESS = 'MY_ORDERS.RESCHEDULE_PURCHASE_SUCCESS';
export const RESCHEDULE_PURCHASE_FAILED = 'MY_ORDERS.RESCHEDULE_PURCHASE_FAILED';
export const CANCEL_PURCHASE = 'MY_ORDERS.CANCEL_PURCHASE';
export const CANCEL_PURCHASE_SUCCESS = 'MY_ORDERS.CANCEL_PURCHASE_SUCCESS';
export const CANCEL_PURCHASE_FAILED = 'MY_ORDERS.CANCEL_PURCHASE_FAILED';
export const FETCH_LAST_ORDER = 'MY_ORDERS.FETCH_LAST_ORDER';
export const FETCH_LAST_ORDER_SUCCESS = 'MY_ORDERS.FETCH_LAST_ORDER_SUCCESS';
export const SEARCH_ORDER = 'MY_ORDERS.SEARCH_ORDER';
export const SEARCH_ORDER_SUCCESS = 'MY_ORDERS.SEARCH_ORDER_SUCCESS';
export const SEARCH_ORDER_FAILED = 'MY_ORDERS.SEARCH_ORDER_FAILED';
export const OPEN_REQUEST_CANCELLATION_MODAL = 'MY_ORDERS.OPEN_REQUEST_CANCELLATION_MODAL';
export const SELECT_CANCELLATION_REASON = 'MY_ORDERS.SELECT_CANCELLATION_REASON';
export const REQUEST_ORDER_CANCELLATION = 'MY_ORDERS.REQUEST_ORDER_CANCELLATION';
export const REQUEST_ORDER_CANCELLATION_FINISHED = 'MY_ORDERS.REQUEST_ORDER_CANCELLATION_FINISHED';
export const CLEAR_ORDER_CANCELLATION_STATUS = 'MY_ORDERS.CLEAR_ORDER_CANCELLATION_STATUS';
export const SET_REDO_PURCHASE_ORDER = 'MY_ORDERS.SET_REDO_PURCHASE_ORDER';
export const REMOVE_REDO_PURCHASE_ORDER = 'MY_ORDERS.REMOVE_REDO_PURCHASE_ORDER';

export type Id = string | number;
/** What the requests about an order read of it. */
export type OrderRef = Pick<OrderModel, 'id'>;

/** Opens the orders of the store variant that runs, unless told not to, and loads a page of them. */
export const fetchMyOrders = (analyticsShowcaseData?: ShowcaseData | null, shouldNavigate = true, page = 0) =>
  ({ type: FETCH_MY_ORDERS, payload: { analyticsShowcaseData, shouldNavigate, page } }) as const;
export const fetchMyOrdersSuccess = (page: OrdersPage & { readonly ordersList: readonly OrderModel[] }) =>
  ({ type: FETCH_MY_ORDERS_SUCCESS, payload: page }) as const;
export const fetchMyOrdersFailed = () => ({ type: FETCH_MY_ORDERS_FAILED }) as const;

interface OrderRequest {
  readonly orderId: Id;
  readonly navigate?: boolean;
  /** "fidelity": it opens in the loyalty area. */
  readonly origin?: string | null;
}
/** Loads an order by one of its numbers; the screens that follow it show what was loaded. */
export const fetchOrder = ({ orderId, navigate, origin }: OrderRequest) =>
  ({ type: FETCH_ORDER, payload: { orderId, navigate, origin } }) as const;
export const fetchOrderSuccess = (order: OrderModel) => ({ type: FETCH_ORDER_SUCCESS, payload: order }) as const;
export const fetchOrderFailed = () => ({ type: FETCH_ORDER_FAILED }) as const;
export const setInLoading = (isLoading: boolean) => ({ type: ACTION_IN_LOADING, payload: isLoading }) as const;

export const navigateToRescheduleScreen = ({ order }: { readonly order: OrderModel }) =>
  ({ type: NAVIGATE_TO_RESCHEDULE_SCREEN, payload: { order } }) as const;
/** Gives a placed order the slot that is chosen. */
export const reschedulePurchase = (purchaseData: OrderRef | undefined) =>
  ({ type: RESCHEDULE_PURCHASE, payload: { purchaseData } }) as const;
export const reschedulePurchaseSuccess = () => ({ type: RESCHEDULE_PURCHASE_SUCCESS }) as const;
export const reschedulePurchaseFailed = () => ({ type: RESCHEDULE_PURCHASE_FAILED }) as const;

/** Cancels at once, where the store allows it. */
export const cancelPurchase = (purchaseData: OrderRef) =>
  ({ type: CANCEL_PURCHASE, payload: { purchaseData } }) as const;
export const cancelPurchaseSuccess = () => ({ type: CANCEL_PURCHASE_SUCCESS }) as const;
export const cancelPurchaseFailed = () => ({ type: CANCEL_PURCHASE_FAILED }) as const;

export const fetchLastOrder = () => ({ type: FETCH_LAST_ORDER }) as const;
export const fetchLastOrderSuccess = (order: { readonly id?: Id }) =>
  ({ type: FETCH_LAST_ORDER_SUCCESS, payload: { order } }) as const;

export const searchOrder = (term: string) => ({ type: SEARCH_ORDER, payload: { term } }) as const;
export const searchOrderSuccess = (orders: readonly OrderModel[]) =>
  ({ type: SEARCH_ORDER_SUCCESS, payload: { orders } }) as const;
export const searchOrderFailed = () => ({ type: SEARCH_ORDER_FAILED }) as const;

// Asks people to cancel the order that is followed; they may refuse.
export const openRequestCancellationModal = () => ({ type: OPEN_REQUEST_CANCELLATION_MODAL }) as const;
export const selectCancellationReason = (reasonId: string) =>
  ({ type: SELECT_CANCELLATION_REASON, payload: { reasonId } }) as const;
export const requestOrderCancellation = () => ({ type: REQUEST_ORDER_CANCELLATION }) as const;
export const requestOrderCancelationFinished = (status: string) =>
  ({ type: REQUEST_ORDER_CANCELLATION_FINISHED, payload: { status } }) as const;
export const clearRequestCancellationStatus = () => ({ type: CLEAR_ORDER_CANCELLATION_STATUS }) as const;

/** Keeps an order whose products go into the cart as soon as the shop is open. */
export const setRedoPurchaseOrder = (orderId: Id, sellerId?: Id | null) =>
  ({ type: SET_REDO_PURCHASE_ORDER, payload: { orderId, sellerId } }) as const;
export const removeRedoPurchaseOrder = () => ({ type: REMOVE_REDO_PURCHASE_ORDER }) as const;

export type MyOrdersAction = ReturnType<
  | typeof fetchMyOrders
  | typeof fetchMyOrdersSuccess
  | typeof fetchMyOrdersFailed
  | typeof fetchOrder
  | typeof fetchOrderSuccess
  | typeof fetchOrderFailed
  | typeof setInLoading
  | typeof navigateToRescheduleScreen
  | typeof reschedulePurchase
  | typeof reschedulePurchaseSuccess
  | typeof reschedulePurchaseFailed
  | typeof cancelPurchase
  | typeof cancelPurchaseSuccess
  | typeof cancelPurchaseFailed
  | typeof fetchLastOrder
  | typeof fetchLastOrderSuccess
  | typeof searchOrder
  | typeof searchOrderSuccess
  | typeof searchOrderFailed
  | typeof openRequestCancellationModal
  | typeof selectCancellationReason
  | typeof requestOrderCancellation
  | typeof requestOrderCancelationFinished
  | typeof clearRequestCancellationStatus
  | typeof setRedoPurchaseOrder
  | typeof removeRedoPurchaseOrder
>;

export const REDO_PURCHASE = 'CART.REDO_PURCHASE';

/** Puts the products of a past order into the cart. From the loyalty area the shop opens first. */
export const redoPurchase = (orderId: string | number, sellerId?: string | number | null, origin?: string) =>
  ({ type: REDO_PURCHASE, payload: { orderId, sellerId, origin } }) as const;
