import { type Hub, runAll } from '@/core/hub';

import { ConfirmationCodeReducer } from './confirmationCode/ConfirmationCodeReducer';
import { ForgotPasswordReducer } from './forgotPassword/ForgotPasswordReducer';
import { forgotPasswordSaga } from './forgotPassword/forgotPasswordSaga';
import { ForgotPasswordIdentificationReviewReducer } from './identificationReview/ForgotPasswordIdentificationReviewReducer';
import { forgotPasswordIdentificationReviewSaga } from './identificationReview/forgotPasswordIdentificationReviewSaga';
import { LoginReducer } from './login/LoginReducer';
import { loginSaga } from './login/loginSaga';
import { ResetPasswordReducer } from './resetPassword/ResetPasswordReducer';
import { resetPasswordSaga } from './resetPassword/resetPasswordSaga';
import { SignUpReducer } from './signUp/SignUpReducer';
import { signUpSaga } from './signUp/signUpSaga';
import { signOutSaga } from './user/signOutSaga';
import { UserReducer } from './user/UserReducer';
import { userSaga } from './user/userSaga';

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
  runSagas: runAll(() => [
    loginSaga,
    userSaga,
    signOutSaga,
    signUpSaga,
    resetPasswordSaga,
    forgotPasswordSaga,
    forgotPasswordIdentificationReviewSaga,
  ]),
};
