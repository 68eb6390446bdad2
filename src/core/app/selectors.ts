import type { RootState } from '@/core/state';

/** Whether a screen reader is active. */
export const selectIsReadOut = ({ app }: RootState) => app.isAccessibilityActive;
