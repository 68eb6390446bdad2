/*
 * Keeps the shared record of the live connection in the Redux store: whether the client is
 * connected, the function that opens subscriptions, and the handles of those recorded as open. It
 * only records; stompSaga reads this state and does the actual subscribing and unsubscribing.
 */
import {
  SET_CLIENT_SETTINGS,
  SET_CLIENT_SUBSCRIPTION_METHOD,
  STATE_TOPIC_CLEAR_SUBSCRIPTIONS,
  STATE_TOPIC_SUBSCRIPTION,
  STATE_TOPIC_UNSUBSCRIPTION,
  type StompAction,
  type StompSettings,
  type Subscribe,
  type TopicSubscription,
} from './actions';

export interface StompState {
  readonly settings: StompSettings;
  readonly clientSubscription: Subscribe | null;
  readonly topicSubscriptions: readonly TopicSubscription[];
}

declare module '@/core/state' {
  interface RootState {
    stomp: StompState;
  }
}

const initial: StompState = {
  settings: { isClientConnected: false },
  clientSubscription: null,
  topicSubscriptions: [],
};

export function StompReducer(state = initial, action: StompAction): StompState {
  const { topicSubscriptions } = state;
  switch (action.type) {
    case STATE_TOPIC_SUBSCRIPTION:
      return { ...state, topicSubscriptions: [...topicSubscriptions, action.payload] };
    case STATE_TOPIC_UNSUBSCRIPTION:
      // Drops each entry with this path. The saga calls `unsubscribe` before this action, because
      // the handle is gone from the store afterwards.
      return { ...state, topicSubscriptions: topicSubscriptions.filter(({ path }) => path !== action.payload.path) };
    case STATE_TOPIC_CLEAR_SUBSCRIPTIONS:
      return { ...state, topicSubscriptions: [] };
    case SET_CLIENT_SUBSCRIPTION_METHOD:
      return { ...state, clientSubscription: action.payload.clientSubscription };
    case SET_CLIENT_SETTINGS:
      // Merges, so a partial payload keeps the other settings.
      return { ...state, settings: { ...state.settings, ...action.payload } };
    default:
      return state;
  }
}
