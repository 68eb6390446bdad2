export const FETCH_CART_FAILED = 'CART.FETCH_CART_FAILED';

export const fetchFailed = () => ({ type: FETCH_CART_FAILED }) as const;
