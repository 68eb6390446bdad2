export const ACTION_FETCH_LAST_ORDER = 'MY_ORDERS.FETCH_LAST_ORDER';
export const ACTION_FETCH_MY_ORDERS = 'MY_ORDERS.FETCH_MY_ORDERS';

export const fetchLastOrder = () => ({ type: ACTION_FETCH_LAST_ORDER }) as const;

export const fetchMyOrders = (analyticsShowcaseData: unknown, shouldNavigate = true, page = 0) =>
  ({ type: ACTION_FETCH_MY_ORDERS, payload: { analyticsShowcaseData, shouldNavigate, page } }) as const;
