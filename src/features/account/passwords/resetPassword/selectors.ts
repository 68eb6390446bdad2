import type { RootState } from '@/core/state';

/** Whether a sign-in requires a new password. */
export const selectIsPasswordOutdated = (state: RootState) => state.resetPassword.isUpdatePassword;
