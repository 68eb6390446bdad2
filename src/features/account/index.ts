import { type Hub, runFetched } from '@/core/hub';

import { ConfirmationCodeReducer } from './confirmationCode/ConfirmationCodeReducer';
import { ForgotPasswordReducer } from './forgotPassword/ForgotPasswordReducer';
import { ForgotPasswordIdentificationReviewReducer } from './identificationReview/ForgotPasswordIdentificationReviewReducer';
import { LoginReducer } from './login/LoginReducer';
import { ResetPasswordReducer } from './resetPassword/ResetPasswordReducer';
import { SignUpReducer } from './signUp/SignUpReducer';
import { UserReducer } from './user/UserReducer';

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
  runSagas: runFetched(async () => (await import('./sagas')).sagas),
};
