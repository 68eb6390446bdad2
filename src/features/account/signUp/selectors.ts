import type { RootState } from '@/core/state';

export const selectSignUpForm = (state: RootState) => state.signUp.form;
export const selectIsSavingUser = (state: RootState) => state.signUp.savingUser;
/** Whether the lookup of the postal code failed, so that the customer must enter the whole address. */
export const selectIsZipCodeUnknown = ({ signUp }: RootState) => !!signUp.zipCodeSearched && !signUp.hasCep;
export const selectSignUp = (state: RootState) => state.signUp;
