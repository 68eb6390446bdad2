/*
 * Connects the push service to the store: token refreshes, arriving messages and opened messages
 * each become an action.
 */
import { useCallback } from 'react';

import { useAppDispatch } from '@/core/state';

import { addNewNotification, notificationMessage, notificationToken, registerNotificationToken } from './actions';
import { NotificationService } from './NotificationService';

/**
 * One instance for the whole module, so every caller registers and unregisters on the same
 * service.
 */
const service = new NotificationService();

/** Returns a function that subscribes to push messages and returns the unsubscribe function. */
export function useNotification() {
  const dispatch = useAppDispatch();
  return useCallback(() => {
    dispatch(registerNotificationToken());
    service.onTokenRefreshListener((token) => dispatch(notificationToken(token)));
    service.onNotificationListener(() => dispatch(addNewNotification()));
    service.onNotificationOpenedListener((payload) => dispatch(notificationMessage(payload)));
    // Covers the message that may have launched the app. A missing payload is skipped, and a
    // rejected promise is swallowed so that it can't surface as an unhandled rejection.
    NotificationService.getInitialNotification(
      ({ payload }) => payload && dispatch(notificationMessage(payload)),
    ).catch(() => {});
    return () => service.unregisterListeners();
  }, [dispatch]);
}
