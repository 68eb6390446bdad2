/*
 * Defines the actions that link screens, sagas and reducer of the notification feature. A token
 * goes from REGISTER_TOKEN through TOKEN to STORE_TOKEN, and an opened message from MESSAGE to
 * STORE_MESSAGE, with the saga doing the work between the steps. The history and the unread check
 * each have a request, a success and a failure action. Every creator returns its object as const,
 * which keeps the literal type that the reducer's switch relies on.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { Message } from '@/core/models/Message';
import type { Notification } from '@/core/models/Notification';
import type { PushPayload } from '@/platform/push/push';

/**
 * Makes the saga ask the phone for a token and wait for the customer before it dispatches the next
 * action.
 */
export const ACTION_REGISTER_TOKEN = 'NOTIFICATION.REGISTER_TOKEN';
/**
 * Carries a token that the back-end doesn't know yet. The saga registers it and then stores it.
 */
export const ACTION_NOTIFICATION_TOKEN = 'NOTIFICATION.TOKEN';
/**
 * Follows a successful registration, so a token in the store is one the back-end has accepted.
 * Null is stored without registration.
 */
export const ACTION_NOTIFICATION_STORE_TOKEN = 'NOTIFICATION.STORE_TOKEN';
/**
 * Carries the raw payload. The saga turns it into a Message, opens its link and stores it with the
 * next action.
 */
export const ACTION_NOTIFICATION_MESSAGE = 'NOTIFICATION.MESSAGE';
export const ACTION_NOTIFICATION_STORE_MESSAGE = 'NOTIFICATION.STORE_MESSAGE';
export const ACTION_ADD_NEW_NOTIFICATION = 'NOTIFICATION.ADD_NEW_NOTIFICATION';
export const ACTION_FETCH_NOTIFICATION_HISTORY = 'NOTIFICATION.FETCH_NOTIFICATION_HISTORY';
export const ACTION_FETCH_NOTIFICATION_HISTORY_SUCCESS = 'NOTIFICATION.FETCH_NOTIFICATION_HISTORY_SUCCESS';
export const ACTION_FETCH_NOTIFICATION_HISTORY_FAILED = 'NOTIFICATION.FETCH_NOTIFICATION_HISTORY_FAILED';
export const ACTION_NOTIFICATION_READ_ALL = 'NOTIFICATION.READ_ALL';
/**
 * Has a second use: it also wakes a device registration that failed and waits to be retried.
 */
export const ACTION_CHECK_NEW_NOTIFICATIONS = 'NOTIFICATION.CHECK_NEW_NOTIFICATIONS';
/**
 * Its payload replaces the count in the store and isn't added to it.
 */
export const ACTION_HAS_NEW_NOTIFICATIONS = 'NOTIFICATION.HAS_NEW_NOTIFICATIONS';
export const ACTION_HAS_NEW_NOTIFICATIONS_FAILED = 'NOTIFICATION.HAS_NEW_NOTIFICATIONS_FAILED';
/**
 * Dispatched on sign-out to return the slice to its initial state.
 */
export const ACTION_NOTIFICATION_STORAGE_CLEAN = 'NOTIFICATION.STORAGE_CLEAN';
export const ACTION_REDIRECT_BY_ACTION_LINK = 'NOTIFICATION.REDIRECT_BY_ACTION_LINK';

/** Registers this device for push messages. */
export const registerNotificationToken = () => ({ type: ACTION_REGISTER_TOKEN }) as const;
/**
 * Accepts null for a device without a token, for example after a refusal on iOS.
 */
export const notificationToken = (token: string | null) =>
  ({ type: ACTION_NOTIFICATION_TOKEN, payload: token }) as const;
export const notificationStoreToken = (token: string | null) =>
  ({ type: ACTION_NOTIFICATION_STORE_TOKEN, payload: token }) as const;

/** Dispatched when the customer opens a push message. */
export const notificationMessage = (message: PushPayload) =>
  ({ type: ACTION_NOTIFICATION_MESSAGE, payload: message }) as const;
export const notificationStoreMessage = (message: Message) =>
  ({ type: ACTION_NOTIFICATION_STORE_MESSAGE, payload: message }) as const;
/** Dispatched when a push message arrives. */
export const addNewNotification = () => ({ type: ACTION_ADD_NEW_NOTIFICATION }) as const;

export const fetchNotificationHistory = () => ({ type: ACTION_FETCH_NOTIFICATION_HISTORY }) as const;
/**
 * Takes entries already converted to Notification, whether they come from the back-end or from the
 * vendor's inbox.
 */
export const fetchNotificationHistorySuccess = (list: readonly Notification[]) =>
  ({ type: ACTION_FETCH_NOTIFICATION_HISTORY_SUCCESS, payload: list }) as const;
export const fetchNotificationHistoryFailed = () => ({ type: ACTION_FETCH_NOTIFICATION_HISTORY_FAILED }) as const;
/**
 * Dispatched after the history has loaded, never on a failure, which leaves the count as it was.
 */
export const notificationReadAll = () => ({ type: ACTION_NOTIFICATION_READ_ALL }) as const;

export const checkNewNotifications = () => ({ type: ACTION_CHECK_NEW_NOTIFICATIONS }) as const;
export const hasNewNotifications = (count: number) => ({ type: ACTION_HAS_NEW_NOTIFICATIONS, payload: count }) as const;
export const checkNewNotificationsFailed = () => ({ type: ACTION_HAS_NEW_NOTIFICATIONS_FAILED }) as const;

export const notificationStorageClean = () => ({ type: ACTION_NOTIFICATION_STORAGE_CLEAN }) as const;

/** Opens the link of a notification. */
export const redirectByActionLink = (actionLink: string, isFromPush = false) =>
  ({ type: ACTION_REDIRECT_BY_ACTION_LINK, payload: { actionLink, isFromPush } }) as const;

/**
 * Refers to this very module, so the union follows the creators above and needs no list of its
 * own.
 */
export type NotificationAction = ActionsOf<typeof import('./actions')>;
