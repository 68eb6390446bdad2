import { forgotPasswordSaga } from './forgotPassword/forgotPasswordSaga';
import { forgotPasswordIdentificationReviewSaga } from './identificationReview/forgotPasswordIdentificationReviewSaga';
import { loginSaga } from './login/loginSaga';
import { resetPasswordSaga } from './resetPassword/resetPasswordSaga';
import { signUpSaga } from './signUp/signUpSaga';
import { signOutSaga } from './user/signOutSaga';
import { userSaga } from './user/userSaga';

/** They bring every service of the account along. */
export const sagas = [
  loginSaga,
  userSaga,
  signOutSaga,
  signUpSaga,
  resetPasswordSaga,
  forgotPasswordSaga,
  forgotPasswordIdentificationReviewSaga,
];
