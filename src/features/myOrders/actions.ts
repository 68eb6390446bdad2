export const ACTION_FETCH_LAST_ORDER = 'MY_ORDERS.FETCH_LAST_ORDER';
export const ACTION_FETCH_MY_ORDERS = 'MY_ORDERS.FETCH_MY_ORDERS';

export const fetchLastOrder = () => ({ type: ACTION_FETCH_LAST_ORDER }) as const;

export const fetchMyOrders = (analyticsShowcaseData: unknown, shouldNavigate = true, page = 0) =>
  ({ type: ACTION_FETCH_MY_ORDERS, payload: { analyticsShowcaseData, shouldNavigate, page } }) as const;

export const ACTION_RESCHEDULE_PURCHASE = 'MY_ORDERS.RESCHEDULE_PURCHASE';

/** Gives a placed order the slot that is chosen. */
export const reschedulePurchase = (purchaseData: object | undefined) =>
  ({ type: ACTION_RESCHEDULE_PURCHASE, payload: { purchaseData } }) as const;

export const SET_REDO_PURCHASE_ORDER = 'MY_ORDERS.SET_REDO_PURCHASE_ORDER';

/** Keeps the order whose products go into the cart as soon as the shop is open. */
export const setRedoPurchaseOrder = (orderId: string | number, sellerId?: string | number | null) =>
  ({ type: SET_REDO_PURCHASE_ORDER, payload: { orderId, sellerId } }) as const;
