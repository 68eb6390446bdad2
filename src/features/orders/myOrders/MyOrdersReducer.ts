/*
 * Keeps the order list, the one tracked order, the changes under way and the order to buy again.
 * Loading, rescheduling and cancelling an order raise a flag that both the success and the failure
 * action lower. A loaded order goes to `trackedOrder` and its changes also to its row in the list,
 * so that the two agree. The fields of a cancellation request are reset together.
 */
import { OrderModel } from '@/core/models/OrderModel';

import {
  ACTION_IN_LOADING,
  CANCEL_PURCHASE,
  CANCEL_PURCHASE_FAILED,
  CANCEL_PURCHASE_SUCCESS,
  CLEAR_ORDER_CANCELLATION_STATUS,
  FETCH_LAST_ORDER_SUCCESS,
  FETCH_MY_ORDERS,
  FETCH_MY_ORDERS_FAILED,
  FETCH_MY_ORDERS_SUCCESS,
  FETCH_ORDER,
  FETCH_ORDER_FAILED,
  FETCH_ORDER_SUCCESS,
  type Id,
  type MyOrdersAction,
  OPEN_REQUEST_CANCELLATION_MODAL,
  REMOVE_REDO_PURCHASE_ORDER,
  REQUEST_ORDER_CANCELLATION,
  REQUEST_ORDER_CANCELLATION_FINISHED,
  RESCHEDULE_PURCHASE,
  RESCHEDULE_PURCHASE_FAILED,
  RESCHEDULE_PURCHASE_SUCCESS,
  SEARCH_ORDER,
  SEARCH_ORDER_FAILED,
  SEARCH_ORDER_SUCCESS,
  SELECT_CANCELLATION_REASON,
  SET_REDO_PURCHASE_ORDER,
} from './actions';
import type { OrdersPage } from './MyOrdersService';

/**
 * The pagination fields are optional and missing until a page has been loaded.
 */
export interface OrdersRecord extends OrdersPage {
  readonly isFetching: boolean;
  /** The list shows search results. */
  readonly hasFiltered: boolean;
  readonly ordersList: readonly OrderModel[];
}

export interface MyOrdersState {
  /**
   * Raised through `ACTION_IN_LOADING`. Search results and the failure of a page, a search or an
   * order lower it too, but a loaded page or order leaves it as it is.
   */
  readonly isLoading: boolean;
  readonly orders: OrdersRecord;
  /** Last request for the list: a page, or a search by order number. */
  readonly askedFor: { readonly page?: number; readonly term?: string } | null;
  /**
   * Lowered by the next page request or search. Until then `askedFor` still tells which request
   * has failed.
   */
  readonly hasListFailed: boolean;
  /** Order shown on the tracking screen. */
  readonly trackedOrder: OrderModel | null;
  /** Number it was requested by: `id` or `baseId`. */
  readonly trackedOrderId: Id | null;
  readonly isFetchingOrder: boolean;
  /**
   * Can be true while `trackedOrder` is set: a failed reload keeps the order that was loaded
   * before.
   */
  readonly hasOrderFailed: boolean;
  /** The customer has no order with the requested number. */
  readonly isOrderUnknown: boolean;
  readonly orderIsBeingRescheduled: boolean;
  readonly orderIsBeingCancelled: boolean;
  readonly lastOrder: { readonly id?: Id } | null;
  readonly isRequestingOrderCancellation: boolean;
  readonly isRequestCancellationModalOpen: boolean;
  readonly isStatusCancellationModalOpen: boolean;
  /**
   * Null until a request has finished; `submitCancellationRequest` then reports REQUESTED or
   * FAILED.
   */
  readonly requestCancellationStatus: string | null;
  /**
   * Null until a reason is chosen; sent to the back-end as `reason`.
   */
  readonly cancellationReasonId: string | null;
  /** Order to buy again once the shop is open. */
  readonly redoPurchaseOrderId: Id | null;
  /**
   * Null if the order was remembered without a seller.
   */
  readonly redoPurchaseSellerId: Id | null;
  /** Store whose home adds that order. */
  readonly redoPurchaseShop: string | null;
}

declare module '@/core/state' {
  interface RootState {
    myOrders: MyOrdersState;
  }
}

/**
 * Used for the initial state and for clearing. Resetting `isRequestingOrderCancellation` here is
 * what makes the reducer ignore a result that arrives after the clearing.
 */
const noCancellation = {
  isRequestingOrderCancellation: false,
  isRequestCancellationModalOpen: false,
  isStatusCancellationModalOpen: false,
  requestCancellationStatus: null,
  cancellationReasonId: null,
};

const initial: MyOrdersState = {
  isLoading: false,
  orders: { isFetching: false, hasFiltered: false, ordersList: [] },
  askedFor: null,
  hasListFailed: false,
  trackedOrder: null,
  trackedOrderId: null,
  isFetchingOrder: false,
  hasOrderFailed: false,
  isOrderUnknown: false,
  orderIsBeingRescheduled: false,
  orderIsBeingCancelled: false,
  lastOrder: null,
  ...noCancellation,
  redoPurchaseOrderId: null,
  redoPurchaseSellerId: null,
  redoPurchaseShop: null,
};

/** An order has two numbers: customers know the `baseId`, requests use the `id`. */
const hasNumber = ({ id, baseId }: OrderModel, orderId: Id) =>
  [id, baseId].some((one) => String(one) === String(orderId));

/** Drops the previous order, so that it never shows under the number of the new one. */
function startFetchingOrder(state: MyOrdersState, orderId: Id): MyOrdersState {
  const asked = { ...state, isFetchingOrder: true, hasOrderFailed: false, isOrderUnknown: false };
  // A reload keeps the order on screen, and `trackedOrderId` too. If order { id: 5, baseId: 77 }
  // was opened by 77 and is reloaded by 5, the tracked number stays 77, so `useTrackedOrder(77)`
  // still finds its order.
  if (state.trackedOrder && hasNumber(state.trackedOrder, orderId)) return asked;
  return { ...asked, trackedOrder: null, trackedOrderId: orderId };
}

/** Copies the changes of a loaded order to the list. */
const updateInList = (list: readonly OrderModel[], order: OrderModel) =>
  list.map((listed) => {
    // Other rows stay the same objects, so only the row of this order changes identity.
    if (listed.id !== order.id) return listed;
    const { statusCode, needReschedule, statusCancel, canCancel, dayChoosed, timeChoosed } = order;
    // Rows name the slot differently from a loaded order: `timeChoosed` { ini: '08:00', end:
    // '10:00' } becomes `initialHour` '08:00' and `finalHour` '10:00'. Without a day there is
    // nothing to spread, and the row keeps the slot it had.
    const slot = dayChoosed && { dayChosen: dayChoosed, initialHour: timeChoosed?.ini, finalHour: timeChoosed?.end };
    // Works on a new model, because the listed one belongs to the current state.
    return new OrderModel(listed).bind({ statusCode, needReschedule, statusCancel, canCancel, ...slot });
  });

export function MyOrdersReducer(state = initial, action: MyOrdersAction): MyOrdersState {
  const { orders } = state;
  switch (action.type) {
    case ACTION_IN_LOADING:
      return { ...state, isLoading: action.payload };

    case FETCH_MY_ORDERS:
      // The old rows stay in place while the page loads, but no longer count as search results.
      return {
        ...state,
        askedFor: { page: action.payload.page },
        hasListFailed: false,
        orders: { ...orders, isFetching: true, hasFiltered: false },
      };
    case FETCH_MY_ORDERS_SUCCESS:
      // The payload becomes the whole record. Nothing is merged with the old rows here, so the
      // sender must pass every row that the list should show.
      return { ...state, orders: { ...action.payload, isFetching: false, hasFiltered: false } };
    case SEARCH_ORDER:
      return {
        ...state,
        askedFor: { term: action.payload.term },
        hasListFailed: false,
        orders: { ...orders, hasFiltered: true },
      };
    case SEARCH_ORDER_SUCCESS:
      // Replaces only the rows. The pagination fields still describe the last loaded page, not
      // these results; `hasFiltered` tells the two cases apart.
      return {
        ...state,
        isLoading: false,
        orders: { ...orders, isFetching: false, ordersList: action.payload.orders },
      };
    case FETCH_MY_ORDERS_FAILED:
    case SEARCH_ORDER_FAILED:
      // Rows that were loaded before stay in the list.
      return { ...state, isLoading: false, hasListFailed: true, orders: { ...orders, isFetching: false } };

    case FETCH_ORDER:
      return startFetchingOrder(state, action.payload.orderId);
    case FETCH_ORDER_SUCCESS:
      // `trackedOrderId` is left alone: it holds the number the order was asked for, which may be
      // its `baseId`.
      return {
        ...state,
        trackedOrder: action.payload,
        isFetchingOrder: false,
        orders: { ...orders, ordersList: updateInList(orders.ordersList, action.payload) },
      };
    case FETCH_ORDER_FAILED:
      return {
        ...state,
        isLoading: false,
        isFetchingOrder: false,
        hasOrderFailed: true,
        isOrderUnknown: action.isUnknown,
      };
    case FETCH_LAST_ORDER_SUCCESS:
      return { ...state, lastOrder: action.payload.order };

    case RESCHEDULE_PURCHASE:
      return { ...state, orderIsBeingRescheduled: true };
    case RESCHEDULE_PURCHASE_SUCCESS:
    case RESCHEDULE_PURCHASE_FAILED:
      // Brings no order data: the new slot arrives with the reload that the saga requests.
      return { ...state, orderIsBeingRescheduled: false };
    case CANCEL_PURCHASE:
      return { ...state, orderIsBeingCancelled: true };
    case CANCEL_PURCHASE_SUCCESS:
    case CANCEL_PURCHASE_FAILED:
      return { ...state, orderIsBeingCancelled: false };

    case OPEN_REQUEST_CANCELLATION_MODAL:
      return { ...state, isRequestCancellationModalOpen: true };
    case SELECT_CANCELLATION_REASON:
      return { ...state, cancellationReasonId: action.payload.reasonId };
    case REQUEST_ORDER_CANCELLATION:
      return { ...state, isRequestingOrderCancellation: true };
    case REQUEST_ORDER_CANCELLATION_FINISHED:
      // The customer has left this order: the result must not open over another one.
      if (!state.isRequestingOrderCancellation) return state;
      // One update closes the request modal and opens the status modal, so there is no state in
      // which both are open or both closed.
      return {
        ...state,
        isRequestingOrderCancellation: false,
        isRequestCancellationModalOpen: false,
        isStatusCancellationModalOpen: true,
        requestCancellationStatus: action.payload.status,
      };
    case CLEAR_ORDER_CANCELLATION_STATUS:
      return { ...state, ...noCancellation };

    case SET_REDO_PURCHASE_ORDER: {
      // The default covers a missing seller; an explicit null passes through, so the state holds
      // null in both cases.
      const { orderId, sellerId = null, shop } = action.payload;
      return { ...state, redoPurchaseOrderId: orderId, redoPurchaseSellerId: sellerId, redoPurchaseShop: shop };
    }
    case REMOVE_REDO_PURCHASE_ORDER:
      // The three fields belong to one order, so they are set and cleared together.
      return { ...state, redoPurchaseOrderId: null, redoPurchaseSellerId: null, redoPurchaseShop: null };
    default:
      return state;
  }
}
