/*
 * Tracks whether a coupon request is running. Applying and removing share one flag: either request
 * sets it, and either completion clears it. A failure has no action of its own, because the coupon
 * saga also reports failed requests as complete.
 */
import {
  APPLY_DISCOUNT_COUPON,
  APPLY_DISCOUNT_COUPON_COMPLETE,
  type CouponAction,
  REMOVE_DISCOUNT_COUPON,
  REMOVE_DISCOUNT_COUPON_COMPLETE,
} from './actions';

export interface CouponState {
  /** A coupon is being applied or removed. */
  readonly isLoading: boolean;
}

declare module '@/core/state' {
  interface RootState {
    coupon: CouponState;
  }
}

/**
 * Shared start value, so an unrelated action returns the same object and doesn't notify
 * subscribers.
 */
const initial: CouponState = { isLoading: false };

export function CouponReducer(state = initial, action: CouponAction): CouponState {
  switch (action.type) {
    case APPLY_DISCOUNT_COUPON:
    case REMOVE_DISCOUNT_COUPON:
      return { isLoading: true };
    case APPLY_DISCOUNT_COUPON_COMPLETE:
    case REMOVE_DISCOUNT_COUPON_COMPLETE:
      return { isLoading: false };
    default:
      return state;
  }
}
