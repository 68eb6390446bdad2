/*
 * Defines the action types and creators for resetting a forgotten password. Some actions carry
 * results that the reducer stores; others only ask for work or navigation and leave the state as
 * it is. A request is typically followed by a success or failure action, whose payload keys are
 * named after the state's fields where the reducer spreads them.
 */
import type { ActionsOf } from '@/core/ActionsOf';

/**
 * The common prefix keeps these types apart from those of other features, since a Redux store
 * passes each action to all its reducers.
 */
export const ACTION_FETCH_RECOVERY_PASSWORD_DATA = 'FORGOT_PASSWORD.FETCH_RECOVERY_PASSWORD_DATA';
export const ACTION_FETCH_RECOVERY_PASSWORD_DATA_SUCCESS = 'FORGOT_PASSWORD.FETCH_RECOVERY_PASSWORD_DATA_SUCCESS';
export const ACTION_INITIALIZING_VALIDATION = 'FORGOT_PASSWORD.INITIALIZING_VALIDATION';
/**
 * Has no success or failure type of its own in this module. The reducer treats it like the first
 * request for a code: both switch `isLoading` on.
 */
export const ACTION_GET_NEW_TOKEN = 'FORGOT_PASSWORD.GET_NEW_TOKEN';
export const ACTION_INITIALIZING_VALIDATION_SUCCESS = 'FORGOT_PASSWORD.INITIALIZING_VALIDATION_SUCCESS';
export const ACTION_INITIALIZING_VALIDATION_FAILED = 'FORGOT_PASSWORD.INITIALIZING_VALIDATION_FAILED';
export const ACTION_SEND_RECOVERY_EMAIL = 'FORGOT_PASSWORD.SEND_RECOVERY_EMAIL';
export const ACTION_SEND_RECOVERY_EMAIL_SUCCESS = 'FORGOT_PASSWORD.SEND_RECOVERY_EMAIL_SUCCESS';
export const ACTION_SEND_RECOVERY_EMAIL_FAILED = 'FORGOT_PASSWORD.SEND_RECOVERY_EMAIL_FAILED';
/**
 * This type and the next are ignored by the reducer, so dispatching them changes no state by
 * itself.
 */
export const ACTION_TRY_PROCEED_TO_SMS_CONFIRMATION_CODE_SCREEN =
  'FORGOT_PASSWORD.TRY_PROCEED_TO_SMS_CONFIRMATION_CODE_SCREEN';
export const ACTION_PROCEED_TO_EMAIL_SEND_LINK_SCREEN = 'FORGOT_PASSWORD.ACTION_PROCEED_TO_EMAIL_SEND_LINK_SCREEN';
export const ACTION_VALIDATE_TOKEN = 'FORGOT_PASSWORD.VALIDATE_TOKEN';
export const ACTION_VALIDATE_TOKEN_SUCCESS = 'FORGOT_PASSWORD.VALIDATE_TOKEN_SUCCESS';
export const ACTION_VALIDATE_TOKEN_FAILED = 'FORGOT_PASSWORD.VALIDATE_TOKEN_FAILED';
/**
 * Also ignored by the reducer. A caller learns about the end through `onEnd`, not through
 * `isLoading`.
 */
export const ACTION_SAVE_NEW_PASSWORD = 'FORGOT_PASSWORD.SAVE_NEW_PASSWORD';
export const ACTION_SAVE_DEEPLINK_PARAMS = 'FORGOT_PASSWORD.SAVE_DEEPLINK_PARAMS';
export const ACTION_CLEAN_EXPIRATION_MOMENT = 'FORGOT_PASSWORD.CLEAN_EXPIRATION_MOMENT';
export const ACTION_CLEAN_EXPIRATION_MOMENT_EMAIL = 'FORGOT_PASSWORD.CLEAN_EXPIRATION_MOMENT_EMAIL';
export const ACTION_CLEAN_ERROR = 'FORGOT_PASSWORD.CLEAN_ERROR';
export const ACTION_CLEAN_DATA = 'FORGOT_PASSWORD.CLEAN_DATA';

/** Contact data for resetting a forgotten password. */
export interface RecoveryContacts {
  /** Digits only. */
  readonly cpf: string;
  /** Masked by the back-end, like the e-mail. */
  readonly cellphone: string;
  readonly email: string;
  readonly nickname: string;
}

/** Looks up a customer's contact data, and opens the selection between SMS and e-mail. */
export const fetchRecoveryPasswordData = (cpf: string) =>
  ({ type: ACTION_FETCH_RECOVERY_PASSWORD_DATA, payload: { cpf } }) as const;
/**
 * The reducer copies the four contact fields one by one, so a field added to `RecoveryContacts`
 * must be added there too.
 */
export const fetchRecoveryPasswordDataSuccess = (contacts: RecoveryContacts) =>
  ({ type: ACTION_FETCH_RECOVERY_PASSWORD_DATA_SUCCESS, payload: contacts }) as const;

/** Sends a code by SMS. */
export const initializingValidation = () => ({ type: ACTION_INITIALIZING_VALIDATION }) as const;
/** Sends another code by SMS. */
export const getNewToken = () => ({ type: ACTION_GET_NEW_TOKEN }) as const;
/**
 * Takes a point in time, not a duration. The payload key is the name of the state field, because
 * the reducer spreads the payload into the state.
 */
export const initializingValidationSuccess = (expirationMoment: Date) =>
  ({ type: ACTION_INITIALIZING_VALIDATION_SUCCESS, payload: { expirationMoment } }) as const;
/**
 * The reducer only ends the loading state on this action and doesn't store `error`.
 */
export const initializingValidationFailed = (error?: string) =>
  ({ type: ACTION_INITIALIZING_VALIDATION_FAILED, payload: { error } }) as const;

/** Sends a link by e-mail. */
export const sendRecoveryEmail = () => ({ type: ACTION_SEND_RECOVERY_EMAIL }) as const;
/**
 * Uses a different key than the SMS action, so a sent e-mail doesn't delay the next code.
 */
export const sendRecoveryEmailSuccess = (expirationMomentEmail: Date) =>
  ({ type: ACTION_SEND_RECOVERY_EMAIL_SUCCESS, payload: { expirationMomentEmail } }) as const;
/**
 * Unlike the SMS failure, this one has its `error` kept in the state as `errorMessage`.
 */
export const sendRecoveryEmailFailed = (error?: string) =>
  ({ type: ACTION_SEND_RECOVERY_EMAIL_FAILED, payload: { error } }) as const;

/** Opens the screen for the SMS code, or for the link by e-mail. First sends it, unless that was done a moment ago. */
export const tryProceedToSMSConfirmationCodeScreen = () =>
  ({ type: ACTION_TRY_PROCEED_TO_SMS_CONFIRMATION_CODE_SCREEN }) as const;
export const proceedToEmailSendLinkScreen = () => ({ type: ACTION_PROCEED_TO_EMAIL_SEND_LINK_SCREEN }) as const;

/**
 * Carries only the code; the customer's CPF is already in the state from the contact lookup.
 */
export const validateToken = (verificationCode: string) =>
  ({ type: ACTION_VALIDATE_TOKEN, payload: { verificationCode } }) as const;
/**
 * Stores the token and clears the mark of an earlier refused code.
 */
export const validateTokenSuccess = (token: string) =>
  ({ type: ACTION_VALIDATE_TOKEN_SUCCESS, payload: { token } }) as const;
/**
 * Marks the code as refused even when no `error` text is given.
 */
export const validateTokenFailed = (error?: string) =>
  ({ type: ACTION_VALIDATE_TOKEN_FAILED, payload: { error } }) as const;

/** `onEnd` is called once the password is saved and the customer signed in, or after a failure. */
export const saveNewPassword = (password: string, onEnd?: () => void) =>
  ({ type: ACTION_SAVE_NEW_PASSWORD, payload: { password, onEnd } }) as const;
/**
 * Picks out the token, so other parameters of a link don't get into the action. It fills the same
 * state field as a validated code.
 */
export const saveDeeplinkParams = ({ token }: { readonly token: string }) =>
  ({ type: ACTION_SAVE_DEEPLINK_PARAMS, payload: { token } }) as const;

/**
 * Lets another code be requested at once, since null means no waiting time. The next creator does
 * this for the e-mail.
 */
export const cleanExpirationMoment = () => ({ type: ACTION_CLEAN_EXPIRATION_MOMENT }) as const;
export const cleanExpirationMomentEmail = () => ({ type: ACTION_CLEAN_EXPIRATION_MOMENT_EMAIL }) as const;
/**
 * Clears the refused mark together with the message, and keeps the contacts and the token.
 */
export const cleanError = () => ({ type: ACTION_CLEAN_ERROR }) as const;
/**
 * Returns the whole slice to its initial state.
 */
export const cleanData = () => ({ type: ACTION_CLEAN_DATA }) as const;

/**
 * Refers to this module's own exports, so there is no separate list of actions to maintain. `as
 * const` keeps each `type` literal, which lets the reducer's switch find the right payload type.
 * The import exists only as a type and causes no circular import at run time.
 */
export type ForgotPasswordAction = ActionsOf<typeof import('./actions')>;
