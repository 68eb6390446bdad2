import type { RootState } from '@/core/state';

/** Whether a screen reader reads the app out. */
export const selectIsReadOut = ({ app }: RootState) => app.isAccessibilityActive;
