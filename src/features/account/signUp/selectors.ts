import type { RootState } from '@/core/state';

export const selectSignUpForm = (state: RootState) => state.signUp.form;
export const selectIsSavingUser = (state: RootState) => state.signUp.savingUser;
/** The postal code is unknown to the back-end: the customer types the whole address. */
export const selectIsZipCodeUnknown = ({ signUp }: RootState) => !!signUp.zipCodeSearched && !signUp.hasCep;
export const selectSignUp = (state: RootState) => state.signUp;
