import settings from '#settings';

import { keyValue } from '../storage/keyValue';
import { sendToVendor } from '../vendors/sendToVendor';

interface DeepLinkEvent {
  readonly deepLink?: string | null;
}
/** Event of a tap on one of the vendor's notifications. */
export interface NotificationResponse {
  readonly notification: { readonly extras?: Readonly<Record<string, unknown>> };
}
export interface InboxMessage {
  readonly id: string;
  readonly title: string;
  readonly sentDate: string | number;
  readonly isRead: boolean;
  readonly extras: Readonly<Record<string, string>>;
}

/** Field that only the vendor's messages have. */
export const VENDOR_PUSH_ID = 'com.urbanairship.push.PUSH_ID';

const SDK = 'urbanAirship';
const NAMED_USER = 'urbanAirshipNamedUser';

function listeners<T>() {
  const all = new Set<(event: T) => void>();
  return {
    add(listener: (event: T) => void) {
      all.add(listener);
      return () => void all.delete(listener);
    },
    notify: (event: T) => all.forEach((listener) => listener(event)),
  };
}
const deepLinks = listeners<DeepLinkEvent>();
const responses = listeners<NotificationResponse>();

/** Sends a request to the named user's inbox. Resolves to `nothing` without a named user. */
async function requestInbox<T>(path: string, nothing: T, init?: RequestInit) {
  const user = await urbanAirship.getNamedUser();
  if (!user) return nothing;
  const response = await fetch(`${settings.URL_VENDORS}/${SDK}/inbox/${encodeURIComponent(user)}${path}`, init);
  if (!response.ok) throw new Error(`inbox: ${response.status}`);
  return (await response.json()) as T;
}

/** The SDK for push messages. The `on…` functions return the unsubscribe function. */
export const urbanAirship = {
  setUserNotificationsEnabled: (isEnabled: boolean) => sendToVendor(SDK, 'userNotifications', { isEnabled }),
  /** Sets whether the SDK shows its own message centre. */
  setAutoLaunchDefaultMessageCenter: (isOn: boolean) => sendToVendor(SDK, 'autoLaunchMessageCenter', { isOn }),

  getNamedUser: () => keyValue.getItem(NAMED_USER),
  async identify(id: string) {
    await keyValue.setItem(NAMED_USER, id);
    sendToVendor(SDK, 'namedUser', { id });
  },
  /** Signs the user out of the inbox. */
  async resetNamedUser() {
    await keyValue.removeItem(NAMED_USER);
    sendToVendor(SDK, 'namedUser', { id: null });
  },
  setAttribute: (name: string, value: string) => sendToVendor(SDK, 'attribute', { name, value }),

  getMessages: () => requestInbox<readonly InboxMessage[]>('', []),
  markMessageRead: (id: string) => requestInbox(`/${encodeURIComponent(id)}/read`, null, { method: 'POST' }),

  onNotificationResponse: responses.add,
  onDeepLink: deepLinks.add,
  /** Must be called when a notification with this link was opened. */
  openDeepLink: (deepLink: string) => deepLinks.notify({ deepLink }),
  /** Must be called for every opened message; ignores those of other senders. */
  reportOpened(payload: Readonly<Record<string, unknown>>) {
    if (!payload[VENDOR_PUSH_ID]) return;
    responses.notify({ notification: { extras: payload } });
    if (typeof payload.deepLink === 'string') urbanAirship.openDeepLink(payload.deepLink);
  },
};
