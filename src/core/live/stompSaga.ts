/*
 * Turns topic requests into subscriptions and renews them after reconnecting. `wanted` holds what
 * callers asked for, while the store holds the handles of what was opened. A request subscribes at
 * once if there is a connection; otherwise it stays in `wanted` until
 * SET_CLIENT_SUBSCRIPTION_METHOD brings a function, and everything in the map is then subscribed
 * with it.
 */
import { call, put, takeEvery } from 'typed-redux-saga';

import { parseResponse } from '@/core/http/parseResponse';
import { SentryService } from '@/core/reporting/SentryService';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';

import {
  SET_CLIENT_SUBSCRIPTION_METHOD,
  type setClientSubscriptionMethod,
  stateTopicClearSubscriptions,
  stateTopicSubscription,
  stateTopicUnsubscription,
  type Subscribe,
  TOPIC_CLEAR_SUBSCRIPTIONS,
  TOPIC_SUBSCRIPTION,
  TOPIC_UNSUBSCRIPTION,
  type topicSubscription,
  type topicUnsubscription,
} from './actions';

type OnMessage = ReturnType<typeof topicSubscription>['payload']['onMessage'];

/** Parses messages. An unreadable one is reported and skipped. */
const parseMessages = (onMessage: OnMessage) => (frame: { readonly body: string }) => {
  // Covers errors thrown by `onMessage` too, not just by the parsing.
  try {
    onMessage(parseResponse(frame.body));
  } catch (error) {
    SentryService.captureException(error);
  }
};

export function* stompSaga() {
  // Active topics, to subscribe to them again after reconnecting.
  const wanted = new Map<string, OnMessage>();

  function* listen(clientSubscription: Subscribe, path: string, onMessage: OnMessage) {
    const { unsubscribe } = yield* call(clientSubscription, path, parseMessages(onMessage));
    yield* put(stateTopicSubscription({ path, unsubscribe }));
  }

  function* handleTopicSubscription({ payload: { path, onMessage } }: ReturnType<typeof topicSubscription>) {
    // The first callback for a path stays. A later request with another callback has no effect
    // until the path is unsubscribed.
    if (wanted.has(path)) return;
    // Stored before the connection is checked, so that a request made while disconnected is found
    // at the next connect.
    wanted.set(path, onMessage);
    const { clientSubscription, settings } = yield* select((state) => state.stomp);
    if (clientSubscription && settings.isClientConnected) yield* listen(clientSubscription, path, onMessage);
  }

  function* handleTopicUnsubscription({ payload: { path } }: ReturnType<typeof topicUnsubscription>) {
    // Done even if no subscription is open; otherwise a topic that is still waiting would be
    // subscribed at the next connect.
    wanted.delete(path);
    const entry = (yield* select((state) => state.stomp.topicSubscriptions)).find((one) => one.path === path);
    if (!entry) return;
    yield* call(entry.unsubscribe);
    yield* put(stateTopicUnsubscription({ path }));
  }

  function* handleTopicClearSubscriptions() {
    wanted.clear();
    const entries = yield* select((state) => state.stomp.topicSubscriptions);
    if (entries.length === 0) return;
    for (const { unsubscribe } of entries) yield* call(unsubscribe);
    yield* put(stateTopicClearSubscriptions());
  }

  function* handleSetClientSubscriptionMethod({
    payload: { clientSubscription },
  }: ReturnType<typeof setClientSubscriptionMethod>) {
    // The recorded handles belong to the previous connection, so they are dropped without being
    // called. If they stayed, two topics would have four entries after one reconnect.
    yield* put(stateTopicClearSubscriptions());
    for (const [path, onMessage] of wanted) yield* listen(clientSubscription, path, onMessage);
  }

  // `takeEvery`, because a request for one path must not cancel one for another path that is still
  // running.
  yield* takeEvery(TOPIC_SUBSCRIPTION, guarded(handleTopicSubscription));
  yield* takeEvery(TOPIC_UNSUBSCRIPTION, guarded(handleTopicUnsubscription));
  yield* takeEvery(TOPIC_CLEAR_SUBSCRIPTIONS, guarded(handleTopicClearSubscriptions));
  yield* takeEvery(SET_CLIENT_SUBSCRIPTION_METHOD, guarded(handleSetClientSubscriptionMethod));
}
