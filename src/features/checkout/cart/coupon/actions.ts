/*
 * Defines the messages between the screens, the coupon saga and the coupon reducer. A request
 * carries the basket, the coupon name and optional callbacks; its completion carries nothing,
 * since the new cart travels in a separate action. Only applying offers a success callback.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { TextKey } from '@/core/getText';
export const APPLY_DISCOUNT_COUPON = 'COUPON.APPLY_DISCOUNT_COUPON';
export const APPLY_DISCOUNT_COUPON_COMPLETE = 'COUPON.APPLY_DISCOUNT_COMPLETE';
export const REMOVE_DISCOUNT_COUPON = 'COUPON.REMOVE_DISCOUNT_COUPON';
export const REMOVE_DISCOUNT_COUPON_COMPLETE = 'COUPON.REMOVE_DISCOUNT_COUPON_COMPLETE';

interface OfBasket {
  readonly basketId: string | number;
  readonly couponName: string;
  /** Called with the text key of the error. */
  readonly onFail?: ((textKey: TextKey) => void) | undefined;
}
export const applyDiscountCoupon = (coupon: OfBasket & { readonly onSuccess?: () => void }) =>
  ({ type: APPLY_DISCOUNT_COUPON, payload: coupon }) as const;
export const applyDiscountCouponComplete = () => ({ type: APPLY_DISCOUNT_COUPON_COMPLETE }) as const;
export const removeDiscountCoupon = (coupon: OfBasket) => ({ type: REMOVE_DISCOUNT_COUPON, payload: coupon }) as const;
export const removeDiscountCouponComplete = () => ({ type: REMOVE_DISCOUNT_COUPON_COMPLETE }) as const;

/**
 * Derived from this module's own exports. Each creator's `as const` keeps its `type` literal,
 * which lets the reducer tell the actions apart.
 */
export type CouponAction = ActionsOf<typeof import('./actions')>;
