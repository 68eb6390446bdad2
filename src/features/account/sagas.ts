import { signOutSaga } from './customer/signOutSaga';
import { userSaga } from './customer/userSaga';
import { forgotPasswordSaga } from './passwords/forgotPassword/forgotPasswordSaga';
import { forgotPasswordIdentificationReviewSaga } from './passwords/identificationReview/forgotPasswordIdentificationReviewSaga';
import { resetPasswordSaga } from './passwords/resetPassword/resetPasswordSaga';
import { loginSaga } from './signIn/loginSaga';
import { signUpSaga } from './signUp/signUpSaga';

/** Imports every service of the account, so it is loaded lazily. */
export const sagas = [
  loginSaga,
  userSaga,
  signOutSaga,
  signUpSaga,
  resetPasswordSaga,
  forgotPasswordSaga,
  forgotPasswordIdentificationReviewSaga,
];
