/*
 * Keeps the push token, the list of messages and the unread count of the notification feature. The
 * list mixes opened push messages, which carry a messageId, with history entries, which don't, and
 * a successful history load replaces the latter. The count rises with arriving and newly stored
 * messages, is overwritten by a check and drops to zero once the history has been read. The sagas
 * do the requests and report here through actions.
 */
import type { BaseModel } from '@/core/models/BaseModel';
import type { Message } from '@/core/models/Message';
import type { Notification } from '@/core/models/Notification';

import {
  ACTION_ADD_NEW_NOTIFICATION,
  ACTION_FETCH_NOTIFICATION_HISTORY,
  ACTION_FETCH_NOTIFICATION_HISTORY_FAILED,
  ACTION_FETCH_NOTIFICATION_HISTORY_SUCCESS,
  ACTION_HAS_NEW_NOTIFICATIONS,
  ACTION_HAS_NEW_NOTIFICATIONS_FAILED,
  ACTION_NOTIFICATION_READ_ALL,
  ACTION_NOTIFICATION_STORAGE_CLEAN,
  ACTION_NOTIFICATION_STORE_MESSAGE,
  ACTION_NOTIFICATION_STORE_TOKEN,
  type NotificationAction,
} from './actions';

/** An opened push message or an entry of the history. */
export type Entry = Partial<Omit<Message & Notification, keyof BaseModel>>;

export interface NotificationState {
  /** Push token of this device. */
  readonly fcmToken: string | null;
  /**
   * Opened messages come first after a history load, followed by the history in the order
   * received.
   */
  readonly messages: readonly Entry[];
  /**
   * Goes with the amount below: a reader should show the amount only while this is true.
   */
  readonly hasUnreadNotifications: boolean;
  readonly unreadNotificationsAmount: number;
  /**
   * Tells of the last history load only; a failed unread check leaves it as it is.
   */
  readonly notificationsError: boolean;
  readonly notificationLoading: boolean;
}

/**
 * Adds this slice to the shared RootState type, so that selectors elsewhere can read it with its
 * type.
 */
declare module '@/core/state' {
  interface RootState {
    notification: NotificationState;
  }
}

const initial: NotificationState = {
  fcmToken: null,
  messages: [],
  hasUnreadNotifications: false,
  unreadNotificationsAmount: 0,
  notificationsError: false,
  notificationLoading: false,
};

/**
 * Raises flag and amount together. From an amount of 0 it gives true and 1, from 3 it gives true
 * and 4.
 */
const incrementUnread = (state: NotificationState): NotificationState => ({
  ...state,
  hasUnreadNotifications: true,
  unreadNotificationsAmount: state.unreadNotificationsAmount + 1,
});

export function NotificationReducer(state = initial, action: NotificationAction): NotificationState {
  switch (action.type) {
    case ACTION_NOTIFICATION_STORE_TOKEN:
      return { ...state, fcmToken: action.payload };
    case ACTION_NOTIFICATION_STORE_MESSAGE: {
      // Opening the same push twice must neither store nor count it twice, so a known messageId
      // returns the state unchanged.
      const isKnown = state.messages.some(({ messageId }) => messageId === action.payload.messageId);
      return isKnown ? state : incrementUnread({ ...state, messages: [...state.messages, action.payload] });
    }
    case ACTION_ADD_NEW_NOTIFICATION:
      return incrementUnread(state);
    // Clears the previous error at once, so a retry doesn't show it while loading.
    case ACTION_FETCH_NOTIFICATION_HISTORY:
      return { ...state, notificationLoading: true, notificationsError: false };
    case ACTION_FETCH_NOTIFICATION_HISTORY_SUCCESS: {
      // Removes opened messages that the history now contains.
      const opened = state.messages.filter(
        ({ messageId, title, body }) =>
          messageId !== undefined && !action.payload.some((one) => one.title === title && one.body === body),
      );
      // The filter above kept only entries with a messageId whose title and body aren't both in
      // the payload. Older history entries have no messageId, so they go and the payload takes
      // their place.
      const messages = [...opened, ...action.payload];
      return { ...state, notificationLoading: false, notificationsError: false, messages };
    }
    // Keeps the messages and the count, so that earlier content stays visible beside the error.
    case ACTION_FETCH_NOTIFICATION_HISTORY_FAILED:
      return { ...state, notificationLoading: false, notificationsError: true };
    // Resets the count, so that the next message starts at one.
    case ACTION_NOTIFICATION_READ_ALL:
    case ACTION_HAS_NEW_NOTIFICATIONS_FAILED:
      return { ...state, hasUnreadNotifications: false, unreadNotificationsAmount: 0 };
    case ACTION_HAS_NEW_NOTIFICATIONS:
      return { ...state, hasUnreadNotifications: true, unreadNotificationsAmount: action.payload };
    // Also forgets the token, which belongs to the customer who has left.
    case ACTION_NOTIFICATION_STORAGE_CLEAN:
      return initial;
    default:
      return state;
  }
}
