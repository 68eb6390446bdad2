/*
 * Resets the navigation to the home screen of whichever shop is open, leaving that choice to
 * withEcom.
 */
import { call } from 'typed-redux-saga';

import { resetToHomeAdega } from '@/core/navigation/adegaStack';
import { resetToHomeCozivo } from '@/core/navigation/cozivoOrdersStack';
import { resetToStoreHome } from '@/core/navigation/ecomStack';
import { resetToHomeSameHour } from '@/core/navigation/sameHourStack';
import { withEcom } from '@/core/shop/withEcom';
import { select } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';

/** Returns to the home of the open shop and closes all screens above it. */
export function* returnToShopHome() {
  const user = yield* select(selectUser);
  // An empty nick also falls back to the first name; without a user the name is undefined.
  const name = user?.nick || user?.firstName;
  // The calls are told apart by position, in the same order as in leaveCheckout.
  yield* withEcom(
    call(resetToStoreHome),
    call(resetToHomeAdega, name),
    call(resetToHomeSameHour, name),
    call(resetToHomeCozivo, name),
  );
}
