export const ACTION_FETCH_RECOVERY_PASSWORD_DATA = 'FORGOT_PASSWORD.FETCH_RECOVERY_PASSWORD_DATA';
export const ACTION_FETCH_RECOVERY_PASSWORD_DATA_SUCCESS = 'FORGOT_PASSWORD.FETCH_RECOVERY_PASSWORD_DATA_SUCCESS';

/** Where a customer can be reached who has forgotten the password. */
export interface RecoveryContacts {
  /** Digits. */
  readonly cpf: string;
  readonly cellphone: string;
  readonly email: string;
  readonly nickname: string;
}

/** Leads a customer to the choice of how to get a new password. */
export const fetchRecoveryPasswordData = (cpf: string) =>
  ({ type: ACTION_FETCH_RECOVERY_PASSWORD_DATA, payload: { cpf } }) as const;
export const fetchRecoveryPasswordDataSuccess = (contacts: RecoveryContacts) =>
  ({ type: ACTION_FETCH_RECOVERY_PASSWORD_DATA_SUCCESS, payload: contacts }) as const;
