import { put } from 'typed-redux-saga';

import type { BasketGroup } from '@/core/models/BasketGroup';
import { type RootState, select } from '@/core/state';
import { clearDayHourSelection } from '@/features/checkout/schedule/actions';

import { createSuccess } from '../actions';
import { selectBasketGroup } from '../selectors';

/** Returns a text that changes with the cart and its delivery. */
function selectCartDelivery(state: RootState) {
  const basket = selectBasketGroup(state)?.baskets.find(({ isDynamicDelivery }) => !isDynamicDelivery);
  return [basket?.id, basket?.storeId, basket?.deliveryTypeId, basket?.addressId].join(' ');
}

/** Stores the cart that was set up. The selected slot stays only if the cart and its delivery are the same as before. */
export function* storeCart(group: BasketGroup) {
  const before = yield* select(selectCartDelivery);
  yield* put(createSuccess(group));
  if ((yield* select(selectCartDelivery)) !== before) yield* put(clearDayHourSelection());
}
