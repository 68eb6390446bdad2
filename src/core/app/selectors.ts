import type { RootState } from '@/core/state';

/** Whether a screen reader is active. */
export const selectIsScreenReaderActive = ({ app }: RootState) => app.isAccessibilityActive;
