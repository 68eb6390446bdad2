import { type Hub, runAll } from '@/core/hub';

import { NotificationReducer } from './NotificationReducer';
import { notificationSaga } from './notificationSaga';

export const notification: Hub = {
  reducers: { notification: NotificationReducer },
  persisted: ['notification'],
  runSagas: runAll(() => [notificationSaga]),
};
