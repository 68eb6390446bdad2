import { type Hub, runAll } from '@/core/hub';

import { ForgotPasswordIdentificationReviewReducer } from './identificationReview/ForgotPasswordIdentificationReviewReducer';
import { forgotPasswordIdentificationReviewSaga } from './identificationReview/forgotPasswordIdentificationReviewSaga';
import { LoginReducer } from './login/LoginReducer';
import { loginSaga } from './login/loginSaga';
import { SignUpReducer } from './signUp/SignUpReducer';
import { signOutSaga } from './user/signOutSaga';
import { UserReducer } from './user/UserReducer';
import { userSaga } from './user/userSaga';

export const account: Hub = {
  reducers: {
    login: LoginReducer,
    signUp: SignUpReducer,
    user: UserReducer,
    forgotPasswordIdentificationReview: ForgotPasswordIdentificationReviewReducer,
  },
  runSagas: runAll(loginSaga, userSaga, signOutSaga, forgotPasswordIdentificationReviewSaga),
};
