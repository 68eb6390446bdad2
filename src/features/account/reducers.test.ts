import { User } from '@/core/models/User';

import { fetchLoggedUserSuccess } from './customer/actions';
import { checkCpfSuccess, cleanCpfInfo, clearSocialLoginAttempt, googleSignin, setInLoading } from './signIn/actions';
import { LoginReducer } from './signIn/LoginReducer';
import { resetAddress, saveFormValues } from './signUp/actions';
import { SignUpReducer } from './signUp/SignUpReducer';

test('restarting the sign-in resets everything but the loading state', () => {
  const fresh = LoginReducer(undefined, cleanCpfInfo());
  const checked = { cpf: '1', bpartner: '2', motivoStatus: '', hasUserOnBase: true, hasCrmInfo: true };
  const known = LoginReducer(fresh, checkCpfSuccess({ ...checked, userInfoStatus: '', nickname: 'Ana' }));
  expect(known).toMatchObject({ validatedCpf: '1', nickname: 'Ana', loading: false });
  expect(LoginReducer(LoginReducer(known, setInLoading(true)), cleanCpfInfo())).toEqual({ ...fresh, loading: true });
  const social = LoginReducer(known, googleSignin('home'));
  expect([social.socialProvider, LoginReducer(social, clearSocialLoginAttempt())]).toEqual(['google.com', known]);
});

test('the sign-up merges the values of its screens, and flags missing parts of the address', () => {
  const first = SignUpReducer(undefined, saveFormValues({ provider: 'google.com', email: 'a@x.com' }));
  const { form } = SignUpReducer(first, saveFormValues({ nick: 'Ana' }));
  expect(form).toEqual({ provider: 'google.com', email: 'a@x.com', nick: 'Ana' });
  const having = (address?: object) => {
    const { hasCep, hasStreet, hasDistrict } = SignUpReducer(first, fetchLoggedUserSuccess(new User({ address })));
    return [hasCep, hasStreet, hasDistrict];
  };
  expect([having(), having({ cep: '', street: 'Rua', neighborhood: '' })]).toEqual([
    [false, false, false],
    [false, true, false],
  ]);
  expect(SignUpReducer(first, resetAddress())).toMatchObject({ form: { address: {} }, skipAddress: true });
});
