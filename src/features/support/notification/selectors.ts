/*
 * Hands out the notification slice itself, so its reference changes only when the slice does.
 */
import type { RootState } from '@/core/state';

export const selectNotification = (state: RootState) => state.notification;
