export const ACTION_CHECK_NEW_NOTIFICATIONS = 'NOTIFICATION.CHECK_NEW_NOTIFICATIONS';
export const ACTION_HAS_NEW_NOTIFICATIONS = 'NOTIFICATION.HAS_NEW_NOTIFICATIONS';
export const ACTION_HAS_NEW_NOTIFICATIONS_FAILED = 'NOTIFICATION.HAS_NEW_NOTIFICATIONS_FAILED';
export const ACTION_REDIRECT_BY_ACTION_LINK = 'NOTIFICATION.REDIRECT_BY_ACTION_LINK';

export const checkNewNotifications = () => ({ type: ACTION_CHECK_NEW_NOTIFICATIONS }) as const;
export const hasNewNotifications = (count: number) => ({ type: ACTION_HAS_NEW_NOTIFICATIONS, payload: count }) as const;
export const checkNewNotificationsFailed = () => ({ type: ACTION_HAS_NEW_NOTIFICATIONS_FAILED }) as const;

/** Opens the link of a notification. */
export const redirectByActionLink = (actionLink: string, isFromPush = false) =>
  ({ type: ACTION_REDIRECT_BY_ACTION_LINK, payload: { actionLink, isFromPush } }) as const;

export type NotificationAction = ReturnType<typeof hasNewNotifications | typeof checkNewNotificationsFailed>;
