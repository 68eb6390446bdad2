import type { RootState } from '@/core/state';

/** The customer can't go on before the password is changed. */
export const selectIsPasswordOutdated = (state: RootState) => state.resetPassword.isUpdatePassword;
