import { call, race, take } from 'typed-redux-saga';

import { NAVIGATE_TO_ECOM, SET_CURRENT_ECOM } from '@/core/shop/actions';
import { select } from '@/core/state';
import { selectDepartment } from '@/features/checkout/schedule/selectors';

function* waitForOtherShop() {
  const shop = yield* select(selectDepartment);
  do yield* take([NAVIGATE_TO_ECOM, SET_CURRENT_ECOM]);
  while ((yield* select(selectDepartment)) === shop);
}

/**
 * Wraps a saga worker so that it ends when the customer opens another shop: the shops share one delivery, which a late
 * response would replace.
 */
export const whileShopIsOpen = <A extends unknown[]>(worker: (...args: A) => Generator<unknown, unknown, unknown>) =>
  function* workerOfShop(...args: A) {
    yield* race({ done: call(worker, ...args), left: call(waitForOtherShop) });
  };
