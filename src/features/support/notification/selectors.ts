import type { RootState } from '@/core/state';

export const selectUnread = (state: RootState) => state.notification;
