import type { RootState } from '@/core/state';

export const selectSignUp = (state: RootState) => state.signUp;
export const selectSignUpForm = (state: RootState) => state.signUp.form;
