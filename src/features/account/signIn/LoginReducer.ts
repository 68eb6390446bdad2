/*
 * Holds the "login" part of the store: the result of the CPF check, the progress flags, the chosen
 * social provider and the links of the welcome screen. Actions replace single fields by copying
 * the state, so unchanged parts keep their identity for selectors. A successful CPF check fills
 * the customer data in one step, and a reset of the wizard takes it away again. The reset spares
 * what the welcome screen still needs.
 */
import { ZOVSocialAccountProviderEnum } from '@/core/enums/ZOVSocialAccountProviderEnum';

import {
  ACTION_APPLE_SIGNIN,
  ACTION_CHECK_CPF_SUCCESS,
  ACTION_CLEAN_CPF_INFO,
  ACTION_CLEAR_SHOULD_FIDELITY_USER_UPDATE_REGISTER,
  ACTION_CLEAR_SOCIAL_LOGIN_ATTEMPT,
  ACTION_DISABLE_FORGOT_PASSWORD,
  ACTION_ENABLE_FORGOT_PASSWORD,
  ACTION_FACEBOOK_SIGNIN,
  ACTION_FETCH_ACTIVE_LINKS_SUCCESS,
  ACTION_GOOGLE_SIGNIN,
  ACTION_SET_CPF,
  ACTION_SET_CPF_INFO,
  ACTION_SET_IS_SOCIAL_LOGIN_LOADING,
  ACTION_SET_LOADING,
  ACTION_SHOULD_FIDELITY_USER_UPDATE_REGISTER,
  type ActiveLinks,
  type CheckedCustomer,
  type CpfInfo,
  type LoginAction,
} from './actions';
import { ACTION_RESET_WIZARD, type resetWizard } from './flowWizard';

/** What is known about the customer before the sign-in. */
export interface LoginState extends CheckedCustomer {
  /**
   * The CPF of the last successful check. ACTION_SET_CPF changes cpf alone, so the two can differ
   * until the next check.
   */
  readonly validatedCpf: string;
  /** Whether a request is running, which disables the buttons. */
  readonly loading: boolean;
  /**
   * Null until ACTION_SET_CPF_INFO arrives, and again after a reset.
   */
  readonly cpfInfo: CpfInfo | null;
  readonly forgotPasswordEnabled: boolean;
  /** The customer is in the loyalty programme but has no app account, so the registration must be completed. */
  readonly shouldFidelityUserUpdateRegister: boolean;
  /**
   * Kept apart from loading, because the welcome screen shows a spinner in its main button for one
   * and disables that button for the other.
   */
  readonly isSocialLoginLoading: boolean;
  /** Provider of the account to be linked; empty outside a social sign-in. */
  readonly socialProvider: ZOVSocialAccountProviderEnum | '';
  /**
   * Null until the links have arrived, which differs from a configuration that names no links.
   */
  readonly unauthenticatedLinks: ActiveLinks | null;
}

/**
 * Adds the type of this part to RootState, so that selectors can read state.login with its type.
 * It has no effect at run time.
 */
declare module '@/core/state' {
  interface RootState {
    login: LoginState;
  }
}

const initial: LoginState = {
  cpf: '',
  validatedCpf: '',
  bpartner: '',
  motivoStatus: '',
  userInfoStatus: '',
  hasUserOnBase: false,
  hasCrmInfo: false,
  loading: false,
  cpfInfo: null,
  forgotPasswordEnabled: false,
  shouldFidelityUserUpdateRegister: false,
  nickname: '',
  isSocialLoginLoading: false,
  socialProvider: '',
  unauthenticatedLinks: null,
};

export function LoginReducer(state = initial, action: LoginAction | ReturnType<typeof resetWizard>): LoginState {
  switch (action.type) {
    case ACTION_CHECK_CPF_SUCCESS: {
      // The fields are picked by name, so that anything else in the payload stays out of the
      // state.
      const { cpf, bpartner, motivoStatus, hasUserOnBase, hasCrmInfo, userInfoStatus, nickname } = action.payload;
      const checked = { cpf, bpartner, motivoStatus, hasUserOnBase, hasCrmInfo, userInfoStatus, nickname };
      // Also ends the loading that was set for the check, so a success needs no separate
      // ACTION_SET_LOADING.
      return { ...state, ...checked, validatedCpf: cpf, loading: false };
    }
    case ACTION_SET_CPF_INFO:
      return { ...state, cpfInfo: action.payload };
    // Both actions drop the checked customer, cpfInfo, the flags and the social provider. The
    // loading flag survives, so a request that is still running keeps its buttons disabled. A new
    // field is cleared here as well unless it is copied over by name.
    case ACTION_CLEAN_CPF_INFO:
    case ACTION_RESET_WIZARD:
      // The welcome screen below the form still shows its links.
      return { ...initial, loading: state.loading, unauthenticatedLinks: state.unauthenticatedLinks };
    case ACTION_SET_CPF:
      // Leaves validatedCpf and the data of the checked customer as they were.
      return { ...state, cpf: action.payload.cpf };
    case ACTION_SET_LOADING:
      return { ...state, loading: action.payload };
    case ACTION_ENABLE_FORGOT_PASSWORD:
      return { ...state, forgotPasswordEnabled: true };
    case ACTION_DISABLE_FORGOT_PASSWORD:
      return { ...state, forgotPasswordEnabled: false };
    case ACTION_SHOULD_FIDELITY_USER_UPDATE_REGISTER:
      return { ...state, shouldFidelityUserUpdateRegister: true };
    case ACTION_CLEAR_SHOULD_FIDELITY_USER_UPDATE_REGISTER:
      return { ...state, shouldFidelityUserUpdateRegister: false };
    case ACTION_GOOGLE_SIGNIN:
      // Records the provider when the sign-in is requested, not when it succeeds. An abandoned
      // attempt therefore has to be cleared with ACTION_CLEAR_SOCIAL_LOGIN_ATTEMPT.
      return { ...state, socialProvider: ZOVSocialAccountProviderEnum.GOOGLE };
    case ACTION_FACEBOOK_SIGNIN:
      return { ...state, socialProvider: ZOVSocialAccountProviderEnum.FACEBOOK };
    case ACTION_APPLE_SIGNIN:
      return { ...state, socialProvider: ZOVSocialAccountProviderEnum.APPLE };
    case ACTION_SET_IS_SOCIAL_LOGIN_LOADING:
      return { ...state, isSocialLoginLoading: action.payload.isLoading };
    case ACTION_CLEAR_SOCIAL_LOGIN_ATTEMPT:
      // Leaves isSocialLoginLoading alone, which has its own action.
      return { ...state, socialProvider: '' };
    case ACTION_FETCH_ACTIVE_LINKS_SUCCESS:
      return { ...state, unauthenticatedLinks: action.payload };
    default:
      return state;
  }
}
