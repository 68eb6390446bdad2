/*
 * Wraps one STOMP client over SockJS and hands a subscribe function to the owner on each
 * connection. The constructor activates the client at once; after a loss the library reconnects by
 * itself, and `onConnect` runs again with a new function. `retryCount` links the two handlers: a
 * connection resets it, a closed socket raises it, and at the limit the service deactivates
 * itself.
 */
import { Client } from '@stomp/stompjs';

import { SockJs } from '@/platform/SockJs';

import type { Subscribe } from './actions';

export interface StompOptions {
  readonly url: string;
  readonly onConnect?: (connection: { readonly clientSubscription: Subscribe }) => void;
  /**
   * Called by `deactivate` only, so a loss that is followed by a reconnect doesn't trigger it.
   */
  readonly onDisconnect?: () => void;
  readonly debug?: boolean;
  /** Heartbeat interval in milliseconds, for both directions unless overridden below. */
  readonly heartbeat?: number;
  readonly heartbeatIncoming?: number;
  readonly heartbeatOutgoing?: number;
}

const MOST_CLOSED_SOCKETS = 20;
const CONNECTION_TIMEOUT_MS = 5000;
const RECONNECT_DELAY_MS = 500;

/** A STOMP connection. Connects immediately, reconnects after a loss, and gives up after many failures in a row. */
export class StompService {
  retryCount = 0;
  private readonly options: StompOptions;
  private client: Client | undefined;

  constructor(options: StompOptions) {
    this.options = options;
    this.activate();
  }

  activate() {
    const { url, debug, heartbeat = 10_000, heartbeatIncoming, heartbeatOutgoing } = this.options;
    const client = new Client({
      // A factory, because each connection attempt needs a new socket.
      webSocketFactory: () => new SockJs(url),
      heartbeatIncoming: heartbeatIncoming ?? heartbeat,
      heartbeatOutgoing: heartbeatOutgoing ?? heartbeat,
      connectionTimeout: CONNECTION_TIMEOUT_MS,
      reconnectDelay: RECONNECT_DELAY_MS,
      ...(debug && { debug: (text: string) => console.log(text) }),
    });
    client.onConnect = () => {
      this.retryCount = 0;
      // While disconnected there is nothing to unsubscribe from; subscriptions are renewed after reconnecting.
      const clientSubscription: Subscribe = (path, onFrame) => {
        const subscription = client.connected ? client.subscribe(path, onFrame) : undefined;
        return {
          unsubscribe() {
            // Checked again at the time of the call, since the connection may have closed after
            // subscribing.
            if (client.connected) subscription?.unsubscribe();
          },
        };
      };
      this.options.onConnect?.({ clientSubscription });
    };
    client.onWebSocketClose = () => {
      this.retryCount++;
      // Equality makes this fire once per streak: the 20th close without a connection in between
      // stops the retries, and a further close counts 21 and doesn't deactivate again.
      if (this.retryCount === MOST_CLOSED_SOCKETS) this.deactivate();
    };
    this.client = client;
    client.activate();
  }

  deactivate() {
    // Not awaited, so `onDisconnect` may run before the socket has closed.
    void this.client?.deactivate();
    this.options.onDisconnect?.();
    if (this.options.debug) console.log('Stomp client is successfully disconnected!');
  }
}
