/*
 * Runs the feature's work in the background: registering the device, handling opened messages,
 * loading the history and the unread count, and cleaning up after a sign-out. A token must wait
 * for the customer, then be registered, and only then is it stored. History and count come from
 * the vendor's inbox or the back-end, as remote config decides. Sign-out is split in two:
 * unregisterDevice runs while the session is valid, and handleRemoveLoggedUser clears state and
 * vendor afterwards.
 */
import { call, put, race, take, takeLatest } from 'typed-redux-saga';

import { updateAppsflyerAPNSToken } from '@/analytics/sdks/appsflyerSetup';
import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { requireList } from '@/core/http/requireValue';
import { Message } from '@/core/models/Message';
import { guarded, cancelWhen } from '@/core/saga';
import { select } from '@/core/state';
import { ACTION_FETCH_LOGGED_USER_SUCCESS, ACTION_REMOVE_LOGGED_USER } from '@/features/account/customer/actions';
import { selectUser } from '@/features/account/customer/selectors';
import { push } from '@/platform/push/push';
import { dayjs } from '@/utils/dayjs';
import { IS_ANDROID } from '@/utils/platform';

import {
  ACTION_CHECK_NEW_NOTIFICATIONS,
  ACTION_FETCH_NOTIFICATION_HISTORY,
  ACTION_NOTIFICATION_MESSAGE,
  ACTION_NOTIFICATION_TOKEN,
  ACTION_REDIRECT_BY_ACTION_LINK,
  ACTION_REGISTER_TOKEN,
  checkNewNotificationsFailed,
  fetchNotificationHistoryFailed,
  fetchNotificationHistorySuccess,
  hasNewNotifications,
  type notificationMessage,
  notificationReadAll,
  notificationStorageClean,
  notificationStoreMessage,
  notificationStoreToken,
  notificationToken,
  type redirectByActionLink,
} from './actions';
import { ApiNotificationsService } from './ApiNotificationsService';
import { NotificationService } from './NotificationService';
import { openMessageLink } from './openMessageLink';
import { readInboxMessage, readSentNotification } from './readHistory';
import { UrbanAirshipService } from './UrbanAirshipService';

const device = new NotificationService();
const history = new ApiNotificationsService();

/**
 * The latest registration request, shared with unregisterDevice. It starts out resolved, so a
 * sign-out without any registration doesn't wait.
 */
let registration: Promise<unknown> = Promise.resolve();

/** Stops push messages for the customer. Runs before the sign-out, while the session is still valid. */
export async function unregisterDevice() {
  // A registration that arrives after this request would register the device again.
  await registration.catch(() => {});
  // A failure here isn't caught, so it reaches the caller.
  await device.unregisterToken();
}

/** The back-end assigns the token to the signed-in customer. */
function* waitForCustomer() {
  // Returns at once if the customer is loaded. Checking first matters, since the success action
  // may already have passed and wouldn't come again.
  if (!(yield* select(selectUser))?.bpartner) yield* take(ACTION_FETCH_LOGGED_USER_SUCCESS);
}

function* handleRegisterToken() {
  // Asks for the token before waiting, so the phone's permission request doesn't depend on the
  // customer being loaded.
  const token = yield* call(() => NotificationService.getToken());
  yield* call(waitForCustomer);
  yield* put(notificationToken(token));
}

/** Registers the device. After a failure it tries again when the home next asks for new messages. */
function* registerToken(token: string) {
  let isRegistered = false;
  const register = guarded(function* registerDevice() {
    // Assigned before the saga waits, so that unregisterDevice finds the request even if this saga
    // is cancelled meanwhile.
    registration = device.registerToken(token);
    yield* call(() => registration);
    // Reached only on success. The guard keeps a failure from ending the saga, so this flag is how
    // the loop below learns the outcome.
    isRegistered = true;
  });
  yield* call(register);
  while (!isRegistered) {
    // Ties retries to visits of the home and not to a timer. With one failed request, the first
    // such action sends the second and the loop ends.
    yield* take(ACTION_CHECK_NEW_NOTIFICATIONS);
    yield* call(register);
  }
}

function* handleNotificationToken({ payload: token }: ReturnType<typeof notificationToken>) {
  // The attribution service uses the token to detect that the app was uninstalled.
  if (IS_ANDROID) updateAppsflyerAPNSToken(token);
  if (token) {
    // The phone may create a new token directly after a sign-out.
    yield* call(waitForCustomer);
    const registered = call(registerToken, token);
    // The retry loop could otherwise outlive the customer and register the device for the next
    // one. Whichever comes first cancels the other.
    const { hasLeft } = yield* race({ registered, hasLeft: take(ACTION_REMOVE_LOGGED_USER) });
    // Must not store the token here, since the sign-out is emptying the slice.
    if (hasLeft) return;
  }
  // Reached after a successful registration or with a null token, which needs none.
  yield* put(notificationStoreToken(token));
}

function* handleRemoveLoggedUser() {
  // Comes first, so that the previous customer's messages disappear without waiting for the
  // vendor.
  yield* put(notificationStorageClean());
  yield* call(() => UrbanAirshipService.clearCustomer());
  // Also unregisters with the vendor, in case the request to the back-end has failed.
  yield* call(() => push.unregisterCustomer());
}

function* handleNotificationMessage({ payload }: ReturnType<typeof notificationMessage>) {
  const { data, gcm, action, _data } = payload;
  // Push payloads carry their texts either at the top level or in data. The operator also skips
  // empty strings, so an empty title falls back to the one in data.
  const message = new Message({
    messageId: gcm?.message_id,
    title: payload.title || data?.title,
    subtitle: payload.subtitle || data?.subtitle,
    body: payload.body || data?.body,
    sound: payload.sound || data?.sound,
    data,
    dateTime: dayjs().format(ZOVDateFormatEnum.DATE_HHmmDDMMYYYY),
    action: action || (_data as { readonly action?: string } | undefined)?.action,
  });
  // A message needs both title and body. One with a title alone is neither stored nor followed to
  // its link.
  if (message.title == null || message.body == null) return;
  yield* openMessageLink(message.action);
  yield* put(notificationStoreMessage(message));
}

/** Cancels on sign-out: a late response of the vendor's inbox would show up for the next customer. */
const cancelOnSignOut = (worker: () => Generator<unknown, unknown, unknown>) =>
  cancelWhen(worker, ACTION_REMOVE_LOGGED_USER);

/**
 * Loads, publishes and then resets the count, in that order. If loading fails, neither the success
 * action nor the reset follows, so the count stays and the guard reports the failure.
 */
function* handleFetchNotificationHistory() {
  if (UrbanAirshipService.isMessageCenterActive()) {
    const messages = yield* call(() => UrbanAirshipService.fetchNotifications());
    yield* put(fetchNotificationHistorySuccess(messages.map(readInboxMessage)));
    // Comes after the entries were converted, so they keep the read state they had in the inbox
    // and can still be shown as new. It isn't awaited.
    UrbanAirshipService.markAsReadAllNotifications();
  } else {
    const notifications = requireList(yield* call(() => history.fetchNotifications()), 'messages');
    yield* put(fetchNotificationHistorySuccess(notifications.map(readSentNotification)));
  }
  yield* put(notificationReadAll());
}

function* handleCheckNewNotifications() {
  // Chooses the source on each check, so a change of the remote switch takes effect without a
  // restart. Both branches give a plain number.
  const count = yield* call(async () =>
    UrbanAirshipService.isMessageCenterActive()
      ? UrbanAirshipService.fetchTotalUnreadNotifications()
      : (await history.checkNewNotifications()).total,
  );
  yield* put(hasNewNotifications(count));
}

function* handleRedirectByActionLink({ payload }: ReturnType<typeof redirectByActionLink>) {
  yield* openMessageLink(payload.actionLink, payload.isFromPush);
}

/**
 * Starts one watcher per action. With takeLatest, a new action cancels the worker still running
 * for the previous one, so the latest request wins. The guards keep one failing worker from ending
 * the watchers.
 */
export function* notificationSaga() {
  yield* takeLatest(ACTION_REGISTER_TOKEN, guarded(handleRegisterToken));
  // A newer token also ends the retries for the older one.
  yield* takeLatest(ACTION_NOTIFICATION_TOKEN, guarded(handleNotificationToken));
  yield* takeLatest(ACTION_REMOVE_LOGGED_USER, guarded(handleRemoveLoggedUser));
  yield* takeLatest(ACTION_NOTIFICATION_MESSAGE, guarded(handleNotificationMessage));
  yield* takeLatest(
    ACTION_FETCH_NOTIFICATION_HISTORY,
    cancelOnSignOut(guarded(handleFetchNotificationHistory, fetchNotificationHistoryFailed)),
  );
  // On failure the reducer resets the count, unlike a failed history load, which keeps it.
  yield* takeLatest(
    ACTION_CHECK_NEW_NOTIFICATIONS,
    cancelOnSignOut(guarded(handleCheckNewNotifications, checkNewNotificationsFailed)),
  );
  yield* takeLatest(ACTION_REDIRECT_BY_ACTION_LINK, guarded(handleRedirectByActionLink));
}
