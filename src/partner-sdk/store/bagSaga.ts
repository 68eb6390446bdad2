import { type Buffer, buffers, type Channel } from 'redux-saga';
import { actionChannel, call, put, race, select, take } from 'typed-redux-saga';

import { publicApiClient } from '../services/clients';
import { report } from '../services/report';
import {
  type BagOutcome,
  type BagRequest,
  type BagState,
  BagTypes,
  loadCardPaymentOptionsFailure,
  loadCardPaymentOptionsSuccess,
  loadItemsBagFailure,
  type PaymentOptions,
} from './bag';
import { handleBagRequest, requestBag } from './bagRequests';
import { watchLatest } from './watchLatest';

const requestTypes = [
  BagTypes.LOAD_CART,
  BagTypes.ADD_ITEM_TO_CART,
  BagTypes.UPDATE_ITEM_FROM_CART,
  BagTypes.REMOVE_ITEM_FROM_CART,
];

function itemsOf(outcome: BagOutcome) {
  if (!('payload' in outcome)) return undefined;
  const cart = 'data' in outcome.payload ? outcome.payload.data : outcome.payload;
  return cart.items ?? [];
}

/**
 * Sends queued requests in order. Each response holds the whole bag, so only the last one reaches the store: the bag
 * stays busy until the queue is empty.
 */
function* processBagRequests(requests: Channel<BagRequest>, waiting: Buffer<BagRequest>) {
  let held: BagOutcome | undefined;
  while (true) {
    const request = yield* take(requests);
    const { data, error } = yield* select((state: { readonly bag: BagState }) => state.bag);
    const outcome = yield* call(handleBagRequest, request, held ? itemsOf(held) : error ? undefined : data);
    const hasFailed = !outcome || !('payload' in outcome);
    if (!waiting.isEmpty()) {
      if (!hasFailed || !held) held = outcome;
      continue;
    }
    if (held && hasFailed) yield* put(held);
    if (outcome) yield* put(outcome);
    held = undefined;
  }
}

/** Queues requests about the bag: responses to parallel ones could arrive in the wrong order. */
function* handleBagRequests() {
  while (true) {
    const waiting = buffers.expanding<BagRequest>();
    const requests = yield* actionChannel<BagRequest>(requestTypes, waiting);
    try {
      yield* race([call(processBagRequests, requests, waiting), take(BagTypes.CLEAR_CART)]);
    } catch (error) {
      // An uncaught error would end all sagas of the store.
      report(error, { worker: 'bag' });
      yield* put(loadItemsBagFailure());
    }
    requests.close();
  }
}

const fetchPaymentOptions = () =>
  requestBag(() => publicApiClient.get<PaymentOptions | undefined>('cart/payment/options', { requestId: '22' }));

function* loadPaymentOptions() {
  const response = yield* call(fetchPaymentOptions);
  yield* put(response?.options ? loadCardPaymentOptionsSuccess(response) : loadCardPaymentOptionsFailure());
}

export function* bagSaga() {
  yield* watchLatest(BagTypes.LOAD_PAYMENT_OPTIONS, loadPaymentOptions, loadCardPaymentOptionsFailure);
  yield* call(handleBagRequests);
}
