import { delay, put, race, take } from 'typed-redux-saga';

import { select } from '@/core/state';

import { SEND_TYPED_AMOUNT, typedAmountSent, updatePayment } from '../actions';

const PAUSE_MS = 2000;

/** Assigns the entered amount to its payment method, after a pause or at once on `SEND_TYPED_AMOUNT`. */
export function* typedAmountSaga() {
  yield* race({ pause: delay(PAUSE_MS), isWanted: take(SEND_TYPED_AMOUNT) });
  const typed = yield* select(({ payment }) => payment.typedAmount);
  if (!typed || typed.error || typed.value === null) return;
  const { identifier, value } = typed;
  yield* put(updatePayment({ identifier, paymentMethod: { data: { value } } }));
  yield* put(typedAmountSent());
}
