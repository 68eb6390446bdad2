import type { RootState } from '@/core/state';

export const selectSignUpForm = (state: RootState) => state.signUp.form;
