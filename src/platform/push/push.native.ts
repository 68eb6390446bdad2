/*
 * Connects the app to the phone's notifications. Listeners are attached through `subscribe`, which
 * bridges the wait for the lazily loaded module, and `payloadOf` converts each notification before
 * a listener sees it. Two sets of identifiers live as long as the app runs, beyond any
 * subscription: `reportedIds` keeps a tap from being reported twice, and `received` keeps a
 * message from being delivered again as a background one.
 */
import type { Notification } from 'expo-notifications';
import { AppState, Platform } from 'react-native';

import type { push as Push, PushPayload } from './push';

type Expo = typeof import('expo-notifications');

// Loaded lazily, so that it doesn't delay the start.
const load = () => import('expo-notifications');

/**
 * Returns the unsubscribe function at once, although `start` has to wait for the module. If the
 * caller unsubscribes before that, `hasEnded` keeps `start` from running, since nobody would
 * remove its subscription any more.
 */
function subscribe(start: (expo: Expo) => { remove(): void }) {
  let subscription: ReturnType<typeof start> | undefined;
  let hasEnded = false;
  void load().then((expo) => {
    if (!hasEnded) subscription = start(expo);
  });
  return () => {
    hasEnded = true;
    subscription?.remove();
  };
}

function payloadOf({ request: { identifier, content, trigger } }: Notification): PushPayload {
  // On iOS `data` contains only part of what was sent.
  const sent = (trigger && 'payload' in trigger && trigger.payload) || content.data;
  const { title, subtitle, body } = content;
  // What was sent is spread first, so that the displayed title, subtitle and body win over sent
  // fields of the same name.
  return { ...sent, title, subtitle, body, data: sent, gcm: { message_id: identifier } };
}

const reportedIds = new Set<string>();
/** The system may report the message that started the app twice: as the initial one and as an opened one. */
function isNew({ request: { identifier } }: Notification) {
  if (reportedIds.has(identifier)) return false;
  reportedIds.add(identifier);
  return true;
}

const received = new Set<string>();

/**
 * Returns the displayed notifications that aren't in `received` yet, and adds them. With A and B
 * on display and A already received, it returns B, and the next call returns nothing.
 */
async function getNewNotifications({ getPresentedNotificationsAsync }: Expo) {
  const shown = await getPresentedNotificationsAsync();
  const fresh = shown.filter(({ request }) => !received.has(request.identifier));
  for (const { request } of fresh) received.add(request.identifier);
  return fresh;
}

export const push: typeof Push = {
  async register() {
    // On Android the permission was requested at the start.
    if (Platform.OS !== 'ios') return true;
    const { requestPermissionsAsync } = await load();
    return (await requestPermissionsAsync()).granted;
  },
  async getToken() {
    const { getDevicePushTokenAsync } = await load();
    return (await getDevicePushTokenAsync()).data as string;
  },
  // On iOS the device's own push token is the one of Apple's service.
  getAppleToken: async () => (Platform.OS === 'ios' ? push.getToken() : null),
  onTokenRefresh: (listener) =>
    subscribe(({ addPushTokenListener }) => addPushTokenListener(({ data }) => listener(data as string))),

  onForeground: (listener) =>
    subscribe(({ setNotificationHandler }) => {
      // There is a single handler for the whole app, which a further call replaces, so only one
      // foreground subscription can be active at a time.
      setNotificationHandler({
        async handleNotification(notification) {
          // Without this, a message that stays on display after arriving in the foreground would
          // count as a background one later.
          received.add(notification.request.identifier);
          let shown = { alert: false, sound: false, badge: false };
          // The listener must call `present` before it returns, because `shown` is read right
          // afterwards. Without a call all three stay false.
          listener(payloadOf(notification), (options) => {
            shown = options;
          });
          const { alert, sound, badge } = shown;
          return { shouldShowBanner: alert, shouldShowList: alert, shouldPlaySound: sound, shouldSetBadge: badge };
        },
      });
      return { remove: () => setNotificationHandler(null) };
    }),
  // The system displays messages that arrive in the background. The app finds them among the displayed ones when it
  // returns to the foreground.
  onBackground: (listener) =>
    subscribe((expo) => {
      // Run for its side effect: it marks what is on display already, so that the listener hears
      // only of later messages.
      const before = getNewNotifications(expo);
      return AppState.addEventListener('change', (state) => {
        if (state !== 'active') return;
        // Waits for the first look to finish, or a quick return to the app could deliver old
        // messages. `present` does nothing here, as the system has already displayed them.
        void before
          .then(() => getNewNotifications(expo))
          .then((fresh) => fresh.forEach((notification) => listener(payloadOf(notification), () => {})));
      });
    }),
  onOpened: (listener) =>
    subscribe(({ addNotificationResponseReceivedListener, clearLastNotificationResponse }) =>
      addNotificationResponseReceivedListener(({ notification }) => {
        // Otherwise `consumeInitialNotification` could still find this response later.
        clearLastNotificationResponse();
        if (isNew(notification)) listener({ payload: payloadOf(notification) });
      }),
    ),
  async consumeInitialNotification() {
    const { getLastNotificationResponse, clearLastNotificationResponse } = await load();
    const notification = getLastNotificationResponse()?.notification;
    // Cleared even if the message turns out to be reported already, so that the next call finds
    // nothing.
    clearLastNotificationResponse();
    return notification && isNew(notification) ? { payload: payloadOf(notification) } : null;
  },

  async unregisterCustomer() {
    const { dismissAllNotificationsAsync, unregisterForNotificationsAsync } = await load();
    // Independent steps: without a connection Android can't invalidate the token.
    await Promise.allSettled([dismissAllNotificationsAsync(), push.setBadge(0), unregisterForNotificationsAsync()]);
  },
  async setBadge(count) {
    const { setBadgeCountAsync } = await load();
    await setBadgeCountAsync(count);
  },
};
