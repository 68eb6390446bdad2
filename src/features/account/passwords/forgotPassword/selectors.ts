import type { RootState } from '@/core/state';

export const selectForgotPassword = (state: RootState) => state.forgotPassword;
