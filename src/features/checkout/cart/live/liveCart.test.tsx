/*
 * Runs `ZOVStomp` against the sandbox's live server with a small real store that holds only the
 * connection and the cart. It follows one cart through two watchers, changes to another cart,
 * loses the connection in two ways and finally unmounts. After each step the server's list of
 * topics tells what is being watched.
 */
import { render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';

import { LiveChannel } from '@/core/live/LiveChannel';
import { StompReducer } from '@/core/live/StompReducer';
import { stompSaga } from '@/core/live/stompSaga';

import { useSandbox } from '../../../../../test/sandbox';
import { replaceCart } from '../actions';
import { CartReducer } from '../CartReducer';
import { ZOVStomp } from './ZOVStomp';

const sandbox = useSandbox();
/**
 * Compares the whole list, so a leftover or doubled topic fails too. The long timeout leaves room
 * for reconnecting.
 */
const topicsAre = (...topics: string[]) =>
  vi.waitFor(() => expect(sandbox.world.live.topics()).toEqual(topics), { timeout: 8000 });

test('a cart is watched by its id, also after a lost connection, and only new versions are reported', async () => {
  const saga = createSagaMiddleware();
  const store = createStore(
    combineReducers({ stomp: StompReducer, cart: CartReducer }),
    undefined,
    applyMiddleware(saga),
  );
  const watching = saga.run(stompSaga);
  const heard: unknown[] = [];
  const follow = (id: string, isTwice = true) => {
    const stomp = (
      <ZOVStomp
        cart={{ id, brand: 'ru', customerId: 1001 }}
        topicPrefix="mkp-"
        handleMessage={({ version }) => heard.push(version)}
      />
    );
    return (
      <Provider store={store}>
        {stomp}
        {isTwice && (
          <ZOVStomp cart={{ id, brand: 'ru', customerId: 1001 }} topicPrefix="mkp-" handleMessage={() => {}} />
        )}
      </Provider>
    );
  };
  const { rerender, unmount } = render(follow('7'));
  // Prefix, brand, customer and id form the topic. Two watchers of the same cart must share one
  // subscription.
  await topicsAre('/topic/mkp-ru-1001-7');
  // Another screen with the same cart is closed.
  rerender(follow('7', false));

  // The watched `cart` prop has no version, so only the store's version 4 can mark messages as
  // known: 3 and 4 are dropped, 5 is reported.
  store.dispatch(replaceCart({ id: '7', version: 4 }));
  for (const version of [3, 4, 5]) sandbox.world.live.publish('/topic/mkp-ru-1001-7', { id: '7', version });
  await vi.waitFor(() => expect(heard).toEqual([5]));

  // The paid cart must not come back.
  rerender(follow('8', false));
  // The topic of cart 7 must be gone, not just joined by the new one.
  await topicsAre('/topic/mkp-ru-1001-8');
  sandbox.world.live.close();
  // Waits until the loss is visible; otherwise the next check could pass on the old subscription.
  await topicsAre();
  await topicsAre('/topic/mkp-ru-1001-8');
  // After many failures in a row the client gives up its connection.
  LiveChannel.of(store.dispatch)['service']?.deactivate();
  await topicsAre();
  await topicsAre('/topic/mkp-ru-1001-8');
  unmount();
  // The last watcher is gone, so no subscription may remain.
  await topicsAre();
  watching.cancel();
});
