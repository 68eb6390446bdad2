import { type Hub, runAll } from '@/core/hub';

import { LoginReducer } from './login/LoginReducer';
import { SignUpReducer } from './signUp/SignUpReducer';
import { signOutSaga } from './user/signOutSaga';
import { UserReducer } from './user/UserReducer';

export const account: Hub = {
  reducers: { login: LoginReducer, signUp: SignUpReducer, user: UserReducer },
  runSagas: runAll(signOutSaga),
};
