import { ACTION_HAS_NEW_NOTIFICATIONS, ACTION_HAS_NEW_NOTIFICATIONS_FAILED, type NotificationAction } from './actions';

export interface NotificationState {
  readonly hasUnreadNotifications: boolean;
  readonly unreadNotificationsAmount: number;
}

declare module '@/core/state' {
  interface RootState {
    notification: NotificationState;
  }
}

const initial: NotificationState = { hasUnreadNotifications: false, unreadNotificationsAmount: 0 };

export function NotificationReducer(state = initial, action: NotificationAction): NotificationState {
  switch (action.type) {
    case ACTION_HAS_NEW_NOTIFICATIONS:
      return { ...state, hasUnreadNotifications: true, unreadNotificationsAmount: action.payload };
    case ACTION_HAS_NEW_NOTIFICATIONS_FAILED:
      return { ...state, hasUnreadNotifications: false, unreadNotificationsAmount: 0 };
    default:
      return state;
  }
}
