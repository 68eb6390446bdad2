import { call, delay, put } from 'typed-redux-saga';

import { SocialLoginAnalytics } from '@/analytics/events/SocialLoginAnalytics';
import { ToastrService } from '@/core/app/ToastrService';
import { ZOVApiErrorsEnum } from '@/core/enums/ZOVApiErrorsEnum';
import type { ZOVSocialAccountProviderEnum } from '@/core/enums/ZOVSocialAccountProviderEnum';
import { destroyForm } from '@/core/form/actions';
import { statusOf } from '@/core/http/refusal';
import { pushToInitialAuthForm } from '@/core/navigation/loginStack';
import { select } from '@/core/state';
import { socialSignIn } from '@/platform/socialSignIn/socialSignIn';

import { messageOf } from '../failures';
import { clearFormValues, saveFormValues, type SignUpValues } from '../signUp/actions';
import { SIGN_UP_FORM } from '../signUp/signUpForm';
import {
  type appleSignin,
  clearSocialLoginAttempt,
  type facebookSignin,
  type googleSignin,
  setInLoading,
  setIsSocialLoginLoading,
} from './actions';
import { authenticateWithProvider } from './authenticateWithProvider';
import { AuthService } from './AuthService';
import { endLoaders } from './endLoaders';
import { enterApp, sessionOf } from './enterApp';
import { selectSocialProvider } from './selectors';

/** By then the CPF form covers the buttons. */
const COVERED_MS = 500;

const service = new AuthService();

/**
 * Signs in with a social account. If no customer is linked to it, the CPF form opens, and the account is linked after
 * the sign-in.
 */
export function* completeSocialSignIn(answer: SignUpValues & { readonly firebaseToken: string }, pageName?: string) {
  const provider = answer.provider ?? (yield* select(selectSocialProvider));
  try {
    const session = sessionOf(yield* call(() => service.socialLogin(answer.firebaseToken)));
    SocialLoginAnalytics.socialLoginComplete(provider);
    yield* call(enterApp, session, provider, pageName);
  } catch (error) {
    if (statusOf(error) === ZOVApiErrorsEnum.UNAUTHORIZED) {
      // An earlier sign-up may have left another person's e-mail and phone, which would not be overwritten.
      yield* put(destroyForm(SIGN_UP_FORM));
      yield* put(saveFormValues(answer));
      yield* call(pushToInitialAuthForm);
    } else {
      ToastrService.show('error:unexpected');
      SocialLoginAnalytics.socialLoginFailed(provider, messageOf(error));
      yield* put(clearSocialLoginAttempt());
    }
    yield* delay(COVERED_MS);
    yield* endLoaders();
  }
}

type SocialSignIn = ReturnType<typeof googleSignin | typeof facebookSignin | typeof appleSignin>;

export const signInWith = (provider: ZOVSocialAccountProviderEnum) =>
  function* signInWithProvider({ payload }: SocialSignIn) {
    yield* put(setIsSocialLoginLoading(true));
    const answer = yield* authenticateWithProvider(provider, SocialLoginAnalytics.socialLoginFailed);
    if (answer) {
      yield* completeSocialSignIn({ ...answer, provider }, payload.routeName);
      return;
    }
    yield* put(setIsSocialLoginLoading(false));
    // After a cancelled consent there is no account to link, so the CPF form must not offer it.
    yield* put(clearSocialLoginAttempt());
  };

/** Resets the social sign-in when the customer returns to the welcome screen. */
export function* handleClearSocialLoginAttempt() {
  yield* put(setInLoading(true));
  try {
    yield* put(clearFormValues());
    yield* call(() => socialSignIn.signOut());
  } finally {
    yield* put(setInLoading(false));
  }
}
