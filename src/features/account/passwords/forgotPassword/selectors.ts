import type { RootState } from '@/core/state';

export const selectForgotPassword = (state: RootState) => state.forgotPassword;
export const selectIsRecoveryLoading = (state: RootState) => state.forgotPassword.isLoading;
