import { type Hub, runAll } from '@/core/hub';

import { NotificationReducer } from './NotificationReducer';
import { unregisterDevice, notificationSaga } from './notificationSaga';

export const notification: Hub = {
  reducers: { notification: NotificationReducer },
  persisted: ['notification'],
  // Not whether a request runs: a restart ends it without an answer.
  persistedFields: { notification: ['fcmToken', 'messages', 'hasUnreadNotifications', 'unreadNotificationsAmount'] },
  runSagas: runAll(() => [notificationSaga]),
  beforeSignOut: unregisterDevice,
};
