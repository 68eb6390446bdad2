/** Discount of a code on a basket, in reais or percent. */
export interface Coupon {
  readonly code: string;
  readonly percent?: number;
  readonly off?: number;
  /** Minimum value of the basket. */
  readonly from?: number;
}

/** The app tries this coupon whenever the cart opens. */
export const APP_COUPON = 'APP5';

export const coupons: readonly Coupon[] = [
  { code: APP_COUPON, off: 5, from: 50 },
  { code: 'BEMVINDO10', percent: 10 },
  { code: 'RANCHO15', off: 15, from: 100 },
];
