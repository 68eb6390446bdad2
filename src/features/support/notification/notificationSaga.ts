import { call, put, takeLatest } from 'typed-redux-saga';

import { guarded } from '@/core/saga';

import { ACTION_CHECK_NEW_NOTIFICATIONS, checkNewNotificationsFailed, hasNewNotifications } from './actions';
import { ApiNotificationsService } from './ApiNotificationsService';

const service = new ApiNotificationsService();

function* countUnread() {
  const { total } = yield* call(() => service.checkNewNotifications());
  yield* put(hasNewNotifications(total));
}

export function* notificationSaga() {
  yield* takeLatest(ACTION_CHECK_NEW_NOTIFICATIONS, guarded(countUnread, checkNewNotificationsFailed));
}
