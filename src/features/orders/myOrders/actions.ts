/*
 * Defines the messages that connect the order screens, the sagas and `MyOrdersReducer`. A request
 * action starts the work and usually sets a flag in the state; the saga answers with a success,
 * failed or finished action that carries the result. `as const` keeps every `type` literal, so
 * that the reducer's switch can tell the payloads apart.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { isRefused } from '@/core/http/refusal';
import type { OrderModel } from '@/core/models/OrderModel';
import type { FreightValue } from '@/core/models/ScheduleModel';
import type { ShowcaseData } from '@/core/navigation/shopParams';

import type { OrdersPage } from './MyOrdersService';

/**
 * Redux passes each action to all reducers, so these strings must be unique in the whole app.
 */
export const FETCH_MY_ORDERS = 'MY_ORDERS.FETCH_MY_ORDERS';
export const FETCH_MY_ORDERS_SUCCESS = 'MY_ORDERS.FETCH_MY_ORDERS_SUCCESS';
export const FETCH_MY_ORDERS_FAILED = 'MY_ORDERS.FETCH_MY_ORDERS_FAILED';
export const FETCH_ORDER = 'MY_ORDERS.FETCH_ORDER';
export const FETCH_ORDER_SUCCESS = 'MY_ORDERS.FETCH_ORDER_SUCCESS';
export const FETCH_ORDER_FAILED = 'MY_ORDERS.FETCH_ORDER_FAILED';
export const ACTION_IN_LOADING = 'MY_ORDERS.ACTION_IN_LOADING';
/**
 * Changes no state: the reducer has no case for it, and `openReschedule` opens the screen.
 */
export const NAVIGATE_TO_RESCHEDULE_SCREEN = 'MY_ORDERS.NAVIGATE_TO_RESCHEDULE_SCREEN';
export const RESCHEDULE_PURCHASE = 'MY_ORDERS.RESCHEDULE_PURCHASE';
export const RESCHEDULE_PURCHASE_SUCCESS = 'MY_ORDERS.RESCHEDULE_PURCHASE_SUCCESS';
export const RESCHEDULE_PURCHASE_FAILED = 'MY_ORDERS.RESCHEDULE_PURCHASE_FAILED';
export const CANCEL_PURCHASE = 'MY_ORDERS.CANCEL_PURCHASE';
export const CANCEL_PURCHASE_SUCCESS = 'MY_ORDERS.CANCEL_PURCHASE_SUCCESS';
export const CANCEL_PURCHASE_FAILED = 'MY_ORDERS.CANCEL_PURCHASE_FAILED';
/**
 * The reducer ignores the request itself; `lastOrder` changes only when the success action
 * arrives.
 */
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

/**
 * The same order can appear as 12 or as '12'. Where the types may differ, compare through
 * `String`, as `hasNumber` in the reducer does.
 */
export type Id = string | number;
/**
 * A whole `OrderModel` fits as well; the sagas that change an order read only its `id`.
 */
export type OrderRef = Pick<OrderModel, 'id'>;

/** Loads a page of the current store's orders, and opens the screen unless `shouldNavigate` is false. */
export const fetchMyOrders = (analyticsShowcaseData?: ShowcaseData | null, shouldNavigate = true, page = 0) =>
  ({ type: FETCH_MY_ORDERS, payload: { analyticsShowcaseData, shouldNavigate, page } }) as const;
/**
 * Takes the pagination numbers along with the rows, since the payload replaces the stored list
 * completely.
 */
export const fetchMyOrdersSuccess = (page: OrdersPage & { readonly ordersList: readonly OrderModel[] }) =>
  ({ type: FETCH_MY_ORDERS_SUCCESS, payload: page }) as const;
/**
 * Carries no error: the state only records that the request in `askedFor` has failed.
 */
export const fetchMyOrdersFailed = () => ({ type: FETCH_MY_ORDERS_FAILED }) as const;

interface OrderRequest {
  readonly orderId: Id;
  /**
   * Has no default, unlike `shouldNavigate` above. Reloads leave it out.
   */
  readonly navigate?: boolean;
  /** "fidelity" opens the order in the loyalty area. */
  readonly origin?: string | null;
}
/** Loads an order by its `id` or `baseId`; the tracking screens show the loaded order. */
export const fetchOrder = ({ orderId, navigate, origin }: OrderRequest) =>
  ({ type: FETCH_ORDER, payload: { orderId, navigate, origin } }) as const;
/**
 * Updates both the tracked order and its row in the list.
 */
export const fetchOrderSuccess = (order: OrderModel) => ({ type: FETCH_ORDER_SUCCESS, payload: order }) as const;
/** A refusal means that there is no such order, or that it is another customer's. */
export const fetchOrderFailed = (error: unknown) =>
  ({ type: FETCH_ORDER_FAILED, isUnknown: isRefused(error) }) as const;
export const setInLoading = (isLoading: boolean) => ({ type: ACTION_IN_LOADING, payload: isLoading }) as const;

export const navigateToRescheduleScreen = ({ order }: { readonly order: OrderModel }) =>
  ({ type: NAVIGATE_TO_RESCHEDULE_SCREEN, payload: { order } }) as const;
interface Slot {
  /** Format "DD/MM/YYYY"; empty if none is selected. */
  readonly day: string;
  /**
   * Partial, because no hour may be selected yet. `reschedule` throws if the day is empty or the
   * hour has no `id`.
   */
  readonly hour: Partial<FreightValue>;
}
/** Moves a placed order to another delivery slot. */
export const reschedulePurchase = (purchaseData: OrderRef | undefined, { day, hour }: Slot) =>
  ({ type: RESCHEDULE_PURCHASE, payload: { purchaseData, day, hour } }) as const;
/**
 * Put before the order is reloaded, so the old slot stays in the state until the reload has
 * finished.
 */
export const reschedulePurchaseSuccess = () => ({ type: RESCHEDULE_PURCHASE_SUCCESS }) as const;
export const reschedulePurchaseFailed = () => ({ type: RESCHEDULE_PURCHASE_FAILED }) as const;

/** Cancels immediately, in stores that allow it. */
export const cancelPurchase = (purchaseData: OrderRef) =>
  ({ type: CANCEL_PURCHASE, payload: { purchaseData } }) as const;
/**
 * Put after the reload has been requested. When one is requested, `isFetchingOrder` is therefore
 * up before `orderIsBeingCancelled` goes down, with no idle moment between them.
 */
export const cancelPurchaseSuccess = () => ({ type: CANCEL_PURCHASE_SUCCESS }) as const;
export const cancelPurchaseFailed = () => ({ type: CANCEL_PURCHASE_FAILED }) as const;

export const fetchLastOrder = () => ({ type: FETCH_LAST_ORDER }) as const;
/**
 * The `id` may be missing, so readers of `lastOrder` have to check it.
 */
export const fetchLastOrderSuccess = (order: { readonly id?: Id }) =>
  ({ type: FETCH_LAST_ORDER_SUCCESS, payload: { order } }) as const;

/**
 * The term is also stored in `askedFor`. The list counts as filtered from here on, although the
 * old rows stay until the results arrive.
 */
export const searchOrder = (term: string) => ({ type: SEARCH_ORDER, payload: { term } }) as const;
export const searchOrderSuccess = (orders: readonly OrderModel[]) =>
  ({ type: SEARCH_ORDER_SUCCESS, payload: { orders } }) as const;
export const searchOrderFailed = () => ({ type: SEARCH_ORDER_FAILED }) as const;

// Requests the cancellation of the tracked order, which the store may refuse.
export const openRequestCancellationModal = () => ({ type: OPEN_REQUEST_CANCELLATION_MODAL }) as const;
/**
 * Only stores the choice; nothing is sent until `requestOrderCancellation`.
 */
export const selectCancellationReason = (reasonId: string) =>
  ({ type: SELECT_CANCELLATION_REASON, payload: { reasonId } }) as const;
/**
 * Has no payload: `submitCancellationRequest` reads the tracked order and the chosen reason from
 * the state. Both must be stored before this is dispatched; without a tracked order the saga
 * throws.
 */
export const requestOrderCancellation = () => ({ type: REQUEST_ORDER_CANCELLATION }) as const;
/**
 * Has an effect only while a request is marked as running; after `clearRequestCancellationStatus`
 * the reducer drops it.
 */
export const requestOrderCancelationFinished = (status: string) =>
  ({ type: REQUEST_ORDER_CANCELLATION_FINISHED, payload: { status } }) as const;
/**
 * Closes both modals, and forgets the chosen reason and the status.
 */
export const clearRequestCancellationStatus = () => ({ type: CLEAR_ORDER_CANCELLATION_STATUS }) as const;

/** Remembers an order to buy again once the shop is open. */
export const setRedoPurchaseOrder = (orderId: Id, sellerId?: Id | null, shop: string = ZOVEcomTypeEnum.STORE) =>
  ({ type: SET_REDO_PURCHASE_ORDER, payload: { orderId, sellerId, shop } }) as const;
/**
 * Clears the seller and the shop along with the order.
 */
export const removeRedoPurchaseOrder = () => ({ type: REMOVE_REDO_PURCHASE_ORDER }) as const;

/**
 * Derived from this module's own exports, so the union follows the creators instead of a list kept
 * by hand.
 */
export type MyOrdersAction = ActionsOf<typeof import('./actions')>;

/**
 * Belongs to the cart, as its prefix shows. `MyOrdersReducer` has no case for it, so an order
 * remembered for later stays remembered until it is removed explicitly.
 */
export const REDO_PURCHASE = 'CART.REDO_PURCHASE';

/** Adds the products of a past order to the cart. From the loyalty area, the shop opens first. */
export const redoPurchase = (orderId: string | number, sellerId?: string | number | null, origin?: string) =>
  ({ type: REDO_PURCHASE, payload: { orderId, sellerId, origin } }) as const;
