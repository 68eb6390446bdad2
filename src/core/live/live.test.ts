/*
 * Runs the reducer, the saga and the service together against the sandbox and follows two topics
 * through a lost connection. One is requested before connecting and the other twice afterwards;
 * both must come back after the loss without new requests.
 */
import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';

import { useSandbox } from '../../../test/sandbox';
import { API } from '../http/API';
import { setClientSettings, setClientSubscriptionMethod, topicSubscription, topicUnsubscription } from './actions';
import { StompReducer } from './StompReducer';
import { stompSaga } from './stompSaga';
import { StompService } from './StompService';

const sandbox = useSandbox();

test('subscribes to all topics again after a lost connection', async () => {
  const saga = createSagaMiddleware();
  const store = createStore(combineReducers({ stomp: StompReducer }), undefined, applyMiddleware(saga));
  saga.run(stompSaga);
  const heard: unknown[] = [];
  const listen = (path: string) =>
    store.dispatch(topicSubscription({ path, onMessage: (message: { cart: number }) => heard.push(message.cart) }));
  // Polls until the sorted topics equal the arguments, which must therefore be in alphabetical
  // order.
  const topicsAre = (...topics: string[]) =>
    vi.waitFor(() => expect(sandbox.world.live.topics().toSorted()).toEqual(topics), { timeout: 3000 });

  // There is no connection yet, so this request waits in the saga's map.
  listen('/topic/early');
  const service = new StompService({
    url: API.STOMP,
    onConnect: ({ clientSubscription }) => {
      store.dispatch(setClientSubscriptionMethod({ clientSubscription }));
      store.dispatch(setClientSettings({ isClientConnected: true }));
    },
  });
  try {
    await topicsAre('/topic/early');
    listen('/topic/cart');
    // The saga ignores a second request for a path, so the store later holds 2 entries, not 3.
    listen('/topic/cart');
    await topicsAre('/topic/cart', '/topic/early');

    sandbox.world.live.close();
    // Waits for the loss to show first; otherwise the next check could pass on the old
    // subscriptions.
    await topicsAre();
    await topicsAre('/topic/cart', '/topic/early');
    expect(store.getState().stomp.topicSubscriptions).toHaveLength(2);

    store.dispatch(topicUnsubscription({ path: '/topic/early' }));
    await topicsAre('/topic/cart');
    // Must add nothing to `heard` and must not end the subscription, so that the 7 still arrives.
    sandbox.world.live.publish('/topic/cart', undefined);
    sandbox.world.live.publish('/topic/cart', { cart: 7 });
    await vi.waitFor(() => expect(heard).toEqual([7]));
  } finally {
    // In `finally`, so that a failed expectation doesn't leave a client running into later tests.
    service.deactivate();
  }
});
