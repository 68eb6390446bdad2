import type { Action } from 'redux';

import { AFTER_DELIVERY_OPTION_DEEP_LINK, BEFORE_DELIVERY_OPTION_DEEP_LINK } from '@/core/links/actions';
import { FETCH_CART_FAILED } from '@/features/checkout/cart/actions';

export interface DynamicLinkState {
  /** Whether the customer still has to choose a delivery option, to which shop links lead first. */
  readonly isBeforeDeliveryOpt: boolean;
}

declare module '@/core/state' {
  interface RootState {
    dynamicLink: DynamicLinkState;
  }
}

export function DynamicLinkReducer(
  state: DynamicLinkState = { isBeforeDeliveryOpt: true },
  { type }: Action,
): DynamicLinkState {
  // Without a cart the delivery option has to be chosen again.
  if (type === BEFORE_DELIVERY_OPTION_DEEP_LINK || type === FETCH_CART_FAILED) return { isBeforeDeliveryOpt: true };
  if (type === AFTER_DELIVERY_OPTION_DEEP_LINK) return { isBeforeDeliveryOpt: false };
  return state;
}
