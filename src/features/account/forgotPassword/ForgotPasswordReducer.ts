/*
 * Keeps the contact details for recovering a password, which are replaced together whenever new
 * ones have been fetched.
 */
import {
  ACTION_FETCH_RECOVERY_PASSWORD_DATA_SUCCESS,
  type fetchRecoveryPasswordDataSuccess,
  type RecoveryContacts,
} from './actions';

/**
 * Here `cpf` may be null, meaning that nothing has been fetched yet; the saga compares it with the
 * requested CPF to decide whether to fetch.
 */
export interface ForgotPasswordState extends Omit<RecoveryContacts, 'cpf'> {
  readonly cpf: string | null;
}

declare module '@/core/state' {
  interface RootState {
    forgotPassword: ForgotPasswordState;
  }
}

const initial: ForgotPasswordState = { cpf: null, cellphone: '', email: '', nickname: '' };

export function ForgotPasswordReducer(
  state = initial,
  action: ReturnType<typeof fetchRecoveryPasswordDataSuccess>,
): ForgotPasswordState {
  if (action.type !== ACTION_FETCH_RECOVERY_PASSWORD_DATA_SUCCESS) return state;
  const { cpf, cellphone, email, nickname } = action.payload;
  return { ...state, cpf, cellphone, email, nickname };
}
