/*
 * Receives messages over a STOMP channel if `canReceive` is set; otherwise no connection is opened
 * and there is no token. The three sets of listeners share one connection, which the first
 * listener opens and the last one to leave closes. An incoming message goes to the listeners for a
 * visible or a hidden page, and a tap, whether on the banner or simulated, ends in `open`.
 */
import type { Client } from '@stomp/stompjs';

import settings from '#settings';

import { uniqueDeviceId } from '../device/deviceInfo';
import { SockJs } from '../SockJs';
import { urbanAirship } from '../urbanAirship/urbanAirship';
import { showBanner } from './banner';
import type { push as Push, PushNotification, PushPayload } from './push';

// In a browser only the local back-end can send messages, through its live channel.
const canReceive = settings.NAME === 'sandbox';

interface Sent {
  readonly payload: PushPayload;
  /** Simulates the customer's tap on the message. */
  readonly isOpened?: boolean;
}

const foreground = new Set<Parameters<typeof Push.onForeground>[0]>();
const background = new Set<Parameters<typeof Push.onBackground>[0]>();
const opened = new Set<Parameters<typeof Push.onOpened>[0]>();

function open(payload: PushPayload) {
  urbanAirship.reportOpened(payload);
  for (const listener of opened) listener({ payload });
}

function receive({ payload, isOpened }: Sent) {
  if (isOpened) {
    open(payload);
    return;
  }
  for (const listener of document.hidden ? background : foreground) {
    // Of the presentation options only `alert` matters here; sound and badge are ignored.
    listener(payload, ({ alert }) => alert && showBanner(payload, () => open(payload)));
  }
}

async function connect() {
  const [{ Client: StompClient }, token] = await Promise.all([import('@stomp/stompjs'), push.getToken()]);
  const client = new StompClient({ webSocketFactory: () => new SockJs(settings.URL_STOMP) });
  // Runs after every reconnection too, which renews the subscription that the lost connection had.
  client.onConnect = () =>
    void client.subscribe(`/topic/push/${token}`, ({ body }) => receive(JSON.parse(body) as Sent));
  client.activate();
  return client;
}

/**
 * Undefined while nobody listens. It holds the promise rather than the client, so that listeners
 * added during the connecting join it instead of opening a second one.
 */
let connection: Promise<Client | undefined> | undefined;

function subscribe<T>(listeners: Set<T>, listener: T) {
  listeners.add(listener);
  // A failure resolves to undefined and is kept, so the next attempt comes only after all
  // listeners have left and a new one is added.
  if (canReceive) connection ??= connect().catch(() => undefined);
  return () => {
    listeners.delete(listener);
    if (foreground.size + background.size + opened.size > 0) return;
    // Also covers a connection that is still being set up: it is closed as soon as the client
    // exists.
    void connection?.then((client) => client?.deactivate());
    connection = undefined;
  };
}

export const push: typeof Push = {
  register: () => Promise.resolve(canReceive),
  getToken: async () => (canReceive ? `browser-${await uniqueDeviceId()}` : null),
  getAppleToken: () => Promise.resolve(null),
  onTokenRefresh: () => () => {},
  onForeground: (listener) => subscribe(foreground, listener),
  onBackground: (listener) => subscribe(background, listener),
  onOpened: (listener) => subscribe(opened, listener),
  async consumeInitialNotification() {
    if (!canReceive) return null;
    const response = await fetch(`${settings.URL_VENDORS}/push/${await push.getToken()}/initial`, { method: 'POST' });
    const notification = response.ok ? ((await response.json()) as PushNotification | null) : null;
    // Reported here because this message doesn't pass through `open`.
    if (notification?.payload) urbanAirship.reportOpened(notification.payload);
    return notification;
  },
  async unregisterCustomer() {
    if (canReceive) await fetch(`${settings.URL_VENDORS}/push/${await push.getToken()}`, { method: 'DELETE' });
  },
  setBadge: () => Promise.resolve(),
};
