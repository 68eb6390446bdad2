import type { Action, Dispatch } from 'redux';

import settings from '#settings';
import { API } from '@/core/http/API';

import {
  setClientSettings,
  setClientSubscriptionMethod,
  topicClearSubscriptions,
  topicSubscription,
  topicUnsubscription,
} from './actions';
import { StompService } from './StompService';

// oxlint-disable-next-line typescript/no-explicit-any -- each topic has its own messages
type Handler = (message: any) => void;

/** Pause before reconnecting after the client has given up. */
const RESTART_PAUSE_MS = 3000;

const channels = new WeakMap<Dispatch<Action>, LiveChannel>();

/** The live connection, shared by all screens that use it. Open as long as one of them does. */
export class LiveChannel {
  private readonly dispatch: Dispatch<Action>;
  private readonly topics = new Map<string, Set<Handler>>();
  private users = 0;
  private service: StompService | undefined;
  private restart: ReturnType<typeof setTimeout> | undefined;

  private constructor(dispatch: Dispatch<Action>) {
    this.dispatch = dispatch;
  }

  static of(dispatch: Dispatch<Action>) {
    const channel = channels.get(dispatch) ?? new LiveChannel(dispatch);
    channels.set(dispatch, channel);
    return channel;
  }

  /** Opens the connection for another user. Returns the release function. */
  connect() {
    this.users++;
    if (this.users === 1) this.start();
    return () => {
      this.users--;
      if (this.users > 0) return;
      clearTimeout(this.restart);
      const { service } = this;
      this.service = undefined;
      service?.deactivate();
    };
  }

  /** Subscribes to a topic, which may have several listeners. Returns the unsubscribe function. */
  listen(path: string, handler: Handler) {
    const handlers = this.topics.get(path) ?? new Set();
    handlers.add(handler);
    if (!this.topics.has(path)) {
      this.topics.set(path, handlers);
      this.subscribe(path);
    }
    return () => {
      handlers.delete(handler);
      if (handlers.size > 0) return;
      this.topics.delete(path);
      this.dispatch(topicUnsubscription({ path }));
    };
  }

  private subscribe(path: string) {
    const onMessage: Handler = (message) => this.topics.get(path)?.forEach((handler) => handler(message));
    this.dispatch(topicSubscription({ path, onMessage }));
  }

  private start() {
    // The end of the previous connection cleared all subscriptions.
    for (const path of this.topics.keys()) this.subscribe(path);
    this.service = new StompService({
      url: API.STOMP,
      debug: settings.STOMP_DEBUG,
      onConnect: ({ clientSubscription }) => {
        this.dispatch(setClientSubscriptionMethod({ clientSubscription }));
        this.dispatch(setClientSettings({ isClientConnected: true }));
      },
      onDisconnect: () => {
        this.dispatch(topicClearSubscriptions());
        this.dispatch(setClientSettings({ isClientConnected: false }));
        if (this.users > 0) this.restart = setTimeout(() => this.start(), RESTART_PAUSE_MS);
      },
    });
  }
}
