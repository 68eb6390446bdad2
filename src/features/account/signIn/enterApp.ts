import { call, put, race, take } from 'typed-redux-saga';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { LoginAnalytics } from '@/analytics/events/LoginAnalytics';
import { SocialLoginAnalytics } from '@/analytics/events/SocialLoginAnalytics';
import { ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { setModalIdToOpen } from '@/core/app/homeAlertActions';
import { emitter } from '@/core/emitter';
import { ZOVModalIdEnum } from '@/core/enums/ZOVModalIdEnum';
import { ZOVTokenTypeEnum } from '@/core/enums/ZOVTokenTypeEnum';
import { ZOVUserSerasaStatusEnum } from '@/core/enums/ZOVUserSerasaStatusEnum';
import { requireValue } from '@/core/http/requireValue';
import { registerToken, removeToken } from '@/core/http/token';
import { pushToTerms } from '@/core/navigation/loginStack';
import { replaceToLoading } from '@/core/navigation/rootNavigation';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { removeCustomerKeys } from '@/core/storage/customerKeys';
import { fetchBetaFeatures } from '@/features/account/customer/betaFeatures';

import {
  ACTION_FETCH_LOGGED_USER_FAILED,
  ACTION_FETCH_LOGGED_USER_SUCCESS,
  ACTION_SET_IS_LOADING,
  connectSocialAccount,
  fetchLoggedUser,
  type fetchLoggedUserSuccess,
  setUserAccess,
  updateLoggedUser,
} from '../customer/actions';
import { selectUser } from '../customer/selectors';
import { showUnexpectedError } from '../failures';
import type { Session } from '../passwords/resetPassword/actions';
import { clearFormValues } from '../signUp/actions';
import { selectSignUpForm } from '../signUp/selectors';
import type { TokenAnswer } from './AuthService';
import { endLoaders } from './endLoaders';
import { selectSocialProvider } from './selectors';

export function sessionOf({ content }: TokenAnswer): Session {
  const { token_type, access_token, refresh_token, expires_in } = content;
  requireValue(access_token, 'token');
  if (!Object.hasOwn(ZOVTokenTypeEnum, token_type)) throw new Error(`unknown token type "${token_type}"`);
  const token = ZOVTokenTypeEnum[token_type as keyof typeof ZOVTokenTypeEnum].getTokenFormat(access_token);
  return { token, refreshToken: refresh_token, expiresIn: expires_in };
}

/** Saves the session, which all requests use from now on. */
const register = ({ token, refreshToken, expiresIn }: Session) => registerToken(token, refreshToken, expiresIn);

function* loadCustomer() {
  yield* put(fetchLoggedUser());
  const { loaded } = yield* race({
    loaded: take<ReturnType<typeof fetchLoggedUserSuccess>>(ACTION_FETCH_LOGGED_USER_SUCCESS),
    failed: take(ACTION_FETCH_LOGGED_USER_FAILED),
  });
  if (!loaded) throw new Error('the customer who signed in could not be loaded');
  yield* put(fetchBetaFeatures());
  return loaded.payload;
}

const confirmed = (text: string) =>
  new Promise<void>((onConfirm) =>
    ZOVGlobalAlert.show({ v4: true, text, onConfirmText: 'alert:confimation', onConfirm }),
  );

/** Links the social account that the customer chose before entering the password. */
function* linkSocialAccount(firebaseToken: string) {
  const provider = yield* select(selectSocialProvider);
  yield* put(connectSocialAccount({ firebaseToken, hideFeedback: true, provider }));
  yield* take(ACTION_SET_IS_LOADING);
  const user = yield* select(selectUser);
  // Only the customer's record tells whether linking worked.
  if (!provider || user?.firebaseProvider !== provider) return;
  SocialLoginAnalytics.updateSocialAccountConnectComplete({ userID: user.bpartner, loginMethod: provider });
  yield* put(setModalIdToOpen(ZOVModalIdEnum.SOCIAL_LOGIN_COMPLETE));
}

function* enter(session: Session, loginMethod?: string, pageName?: string) {
  const last = yield* select(selectUser);
  yield* call(register, session);
  const customer = yield* loadCustomer();
  const { acceptPrivacyPolicy, motivoStatus, bpartner, id } = customer;
  // A password link signs in without a sign-out of the previous customer.
  if (last && last.id !== id) yield* call(removeCustomerKeys);
  LoginAnalytics.Login({ userId: bpartner, loginMethod, pageName, customerId: id });
  if (motivoStatus === ZOVUserSerasaStatusEnum.PENDING_CONFIRMATION) {
    yield* endLoaders();
    yield* call(confirmed, 'alert:serasa-pending');
    yield* put(updateLoggedUser(true));
    return;
  }
  if (!acceptPrivacyPolicy) {
    yield* endLoaders();
    yield* call(pushToTerms);
    return;
  }
  // Events would be dropped until the home does the same. Vendors receive the customer's data only from here on, since
  // the privacy policy is accepted.
  emitter.emit(AnalyticsService.SEND_CUSTOMER_TO_ANALYTICS, customer);
  yield* call(replaceToLoading);
  yield* endLoaders();
  yield* put(setUserAccess());
  const { firebaseToken } = yield* select(selectSignUpForm);
  if (!firebaseToken || loginMethod) return;
  yield* call(guarded(linkSocialAccount), firebaseToken);
  // The token can be used only once.
  yield* put(clearFormValues());
}

function* enterAppOrSignOut(...visit: Parameters<typeof enter>) {
  try {
    yield* enter(...visit);
  } catch (error) {
    // Removes the token of a sign-in that failed halfway: the next start would accept it.
    yield* call(removeToken);
    yield* endLoaders();
    yield* call(showUnexpectedError);
    throw error;
  }
}

/** Opens the app with a new session, or the step that the customer must complete first. Never throws. */
export const enterApp = guarded(enterAppOrSignOut);
