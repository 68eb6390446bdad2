/*
 * Describes the account feature to the app's core: its reducers, what is persisted, which storage
 * keys belong to the customer, and how to start its sagas. The sagas are imported dynamically, so
 * their module is requested only when that function is called.
 */
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { type Hub, runLazySagas } from '@/core/hub';

import { ConfirmationCodeReducer } from './customer/confirmationCode/ConfirmationCodeReducer';
import { UserReducer } from './customer/UserReducer';
import { ForgotPasswordReducer } from './passwords/forgotPassword/ForgotPasswordReducer';
import { ForgotPasswordIdentificationReviewReducer } from './passwords/identificationReview/ForgotPasswordIdentificationReviewReducer';
import { ResetPasswordReducer } from './passwords/resetPassword/ResetPasswordReducer';
import { LoginReducer } from './signIn/LoginReducer';
import { SignUpReducer } from './signUp/SignUpReducer';

/**
 * Reducer keys are the slice names in `RootState`, which selectors rely on. The names under
 * `persisted` and `persistedFields` must match them.
 */
export const account: Hub = {
  reducers: {
    login: LoginReducer,
    signUp: SignUpReducer,
    confirmationCode: ConfirmationCodeReducer,
    user: UserReducer,
    resetPassword: ResetPasswordReducer,
    forgotPassword: ForgotPasswordReducer,
    forgotPasswordIdentificationReview: ForgotPasswordIdentificationReviewReducer,
  },
  persisted: ['user'],
  persistedFields: { user: ['user', 'favoriteStore'] },
  customerKeys: [ZOVStorageEnum.FRONT_PHOTO, ZOVStorageEnum.BACK_PHOTO, ZOVStorageEnum.SELFIE],
  runSagas: runLazySagas(async () => (await import('./sagas')).sagas),
};
