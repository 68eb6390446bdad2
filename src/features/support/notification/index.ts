import { type Hub, runAll } from '@/core/hub';

import { NotificationReducer } from './NotificationReducer';
import { unregisterDevice, notificationSaga } from './notificationSaga';

export const notification: Hub = {
  reducers: { notification: NotificationReducer },
  persisted: ['notification'],
  // Without the loading flags: after a restart no response would reset them.
  persistedFields: { notification: ['fcmToken', 'messages', 'hasUnreadNotifications', 'unreadNotificationsAmount'] },
  runSagas: runAll(() => [notificationSaga]),
  beforeSignOut: unregisterDevice,
};
