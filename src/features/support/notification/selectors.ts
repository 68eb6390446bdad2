import type { RootState } from '@/core/state';

export const selectNotification = (state: RootState) => state.notification;
/** What the bell's badge shows. */
export const selectUnread = (state: RootState) => state.notification;
