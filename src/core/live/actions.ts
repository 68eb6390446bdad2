/*
 * Defines the messages between callers, stompSaga and StompReducer. TOPIC_* actions are requests
 * that the saga carries out on the connection; STATE_TOPIC_* actions then bring the store's record
 * up to date. SET_CLIENT_* actions come from whoever owns the connection and tell the store how to
 * subscribe and whether it is possible now.
 */
import type { ActionsOf } from '@/core/ActionsOf';

export const TOPIC_SUBSCRIPTION = 'STOMP.TOPIC_SUBSCRIPTION';
export const TOPIC_UNSUBSCRIPTION = 'STOMP.TOPIC_UNSUBSCRIPTION';
export const TOPIC_CLEAR_SUBSCRIPTIONS = 'STOMP.TOPIC_CLEAR_SUBSCRIPTIONS';
/**
 * Put by the saga. Dispatching a STATE_* action directly changes the record without touching the
 * connection.
 */
export const STATE_TOPIC_SUBSCRIPTION = 'STOMP.STATE_TOPIC_SUBSCRIPTION';
export const STATE_TOPIC_UNSUBSCRIPTION = 'STOMP.STATE_TOPIC_UNSUBSCRIPTION';
export const STATE_TOPIC_CLEAR_SUBSCRIPTIONS = 'STOMP.STATE_TOPIC_CLEAR_SUBSCRIPTIONS';
export const SET_CLIENT_SUBSCRIPTION_METHOD = 'STOMP.SET_CLIENT_SUBSCRIPTION_METHOD';
export const SET_CLIENT_SETTINGS = 'STOMP.SET_CLIENT_SETTINGS';

/** Subscribes to a topic; returns the unsubscribe function. */
export type Subscribe = (
  path: string,
  onFrame: (frame: { readonly body: string }) => void,
) => {
  readonly unsubscribe: () => void;
};

interface Topic {
  readonly path: string;
  /** Receives each parsed message. */
  // oxlint-disable-next-line typescript/no-explicit-any -- each topic has its own messages
  readonly onMessage: (message: any) => void;
}
/**
 * Handle of a subscription, kept in the store. It contains a function, so this part of the state
 * can't be restored from JSON.
 */
export interface TopicSubscription {
  readonly path: string;
  readonly unsubscribe: () => void;
}
export interface StompSettings {
  readonly isClientConnected: boolean;
}

/** Subscribes to a topic. While disconnected, the subscription waits for the next connection. */
export const topicSubscription = ({ path, onMessage }: Topic) =>
  ({ type: TOPIC_SUBSCRIPTION, payload: { path, onMessage } }) as const;
/**
 * The path is enough, because the saga accepts one subscription for each path.
 */
export const topicUnsubscription = ({ path }: { readonly path: string }) =>
  ({ type: TOPIC_UNSUBSCRIPTION, payload: { path } }) as const;
export const topicClearSubscriptions = () => ({ type: TOPIC_CLEAR_SUBSCRIPTIONS }) as const;

export const stateTopicSubscription = ({ path, unsubscribe }: TopicSubscription) =>
  ({ type: STATE_TOPIC_SUBSCRIPTION, payload: { path, unsubscribe } }) as const;
export const stateTopicUnsubscription = ({ path }: { readonly path: string }) =>
  ({ type: STATE_TOPIC_UNSUBSCRIPTION, payload: { path } }) as const;
export const stateTopicClearSubscriptions = () => ({ type: STATE_TOPIC_CLEAR_SUBSCRIPTIONS }) as const;
/**
 * Also makes the saga subscribe to all wanted topics again, so dispatch it after each connect,
 * with that connection's function.
 */
export const setClientSubscriptionMethod = ({ clientSubscription }: { readonly clientSubscription: Subscribe }) =>
  ({ type: SET_CLIENT_SUBSCRIPTION_METHOD, payload: { clientSubscription } }) as const;
export const setClientSettings = (settings: Partial<StompSettings>) =>
  ({ type: SET_CLIENT_SETTINGS, payload: settings }) as const;

/**
 * Built from this module's own type, so the union follows the exports. The import exists only in
 * types and makes no cycle at run time.
 */
export type StompAction = ActionsOf<typeof import('./actions')>;
