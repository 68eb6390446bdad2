import { type Hub, runAll } from '@/core/hub';

import { LoginReducer } from './login/LoginReducer';
import { loginSaga } from './login/loginSaga';
import { SignUpReducer } from './signUp/SignUpReducer';
import { signOutSaga } from './user/signOutSaga';
import { UserReducer } from './user/UserReducer';
import { userSaga } from './user/userSaga';

export const account: Hub = {
  reducers: { login: LoginReducer, signUp: SignUpReducer, user: UserReducer },
  runSagas: runAll(loginSaga, userSaga, signOutSaga),
};
