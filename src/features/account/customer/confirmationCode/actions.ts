/*
 * Defines the action types and creators of the confirmation-code flow. The creators come in two
 * groups, one for requesting a code and one for checking it, each with a start, a success and a
 * failure; the rest update the waiting time or reset state. `as const` keeps each type a literal,
 * which lets the reducer's switch tell the payloads apart.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { ZOVConfirmationCodeTypeEnum } from '@/core/enums/ZOVConfirmationCodeTypeEnum';

/**
 * Redux passes every action to every reducer, so the prefix keeps these types distinct from those
 * of other slices.
 */
export const ACTION_INITIALIZING_VALIDATION = 'CONFIRMATION_CODE.INITIALIZING_VALIDATION';
export const ACTION_INITIALIZING_VALIDATION_SUCCESS = 'CONFIRMATION_CODE.INITIALIZING_VALIDATION_SUCCESS';
export const ACTION_INITIALIZING_VALIDATION_FAILED = 'CONFIRMATION_CODE.INITIALIZING_VALIDATION_FAILED';
export const ACTION_UPDATE_TOKEN_EXPIRES = 'CONFIRMATION_CODE.UPDATE_TOKEN_EXPIRES';
const ACTION_VALIDATE_TOKEN = 'CONFIRMATION_CODE.VALIDATE_TOKEN';
const ACTION_VALIDATE_TOKEN_SUCCESS = 'CONFIRMATION_CODE.VALIDATE_TOKEN_SUCCESS';
export const ACTION_VALIDATE_TOKEN_FAILED = 'CONFIRMATION_CODE.VALIDATE_TOKEN_FAILED';
export const ACTION_CLEAN_ERROR = 'CONFIRMATION_CODE.CLEAN_ERROR';
export const ACTION_CLEAR_STATE = 'CONFIRMATION_CODE.CLEAR_STATE';

/** Dispatched when a code is being requested. */
export const initializingValidation = (type: ZOVConfirmationCodeTypeEnum) =>
  ({ type: ACTION_INITIALIZING_VALIDATION, payload: { type } }) as const;
/** Dispatched when a code was sent. `tokenExpiresIn` is the time in milliseconds until another can be requested. */
export const initializingValidationSuccess = (tokenExpiresIn: number) =>
  ({ type: ACTION_INITIALIZING_VALIDATION_SUCCESS, payload: { tokenExpiresIn } }) as const;
export const initializingValidationFailed = (error: string) =>
  ({ type: ACTION_INITIALIZING_VALIDATION_FAILED, payload: { error } }) as const;
/**
 * Carries the time that is left, not the time that has passed; 0 ends the wait.
 */
export const updateTokenExpires = (tokenExpiresIn: number) =>
  ({ type: ACTION_UPDATE_TOKEN_EXPIRES, payload: { tokenExpiresIn } }) as const;
export const validateToken = (verificationCode: string) =>
  ({ type: ACTION_VALIDATE_TOKEN, payload: { verificationCode } }) as const;
export const validateTokenSuccess = (token: string) =>
  ({ type: ACTION_VALIDATE_TOKEN_SUCCESS, payload: { token } }) as const;
/** @param error text key or translated text */
export const validateTokenFailed = (error: string) =>
  ({ type: ACTION_VALIDATE_TOKEN_FAILED, payload: { error } }) as const;
export const cleanError = () => ({ type: ACTION_CLEAN_ERROR }) as const;
export const clearState = () => ({ type: ACTION_CLEAR_STATE }) as const;

/**
 * Derived from the type of this module itself, so no list of creators has to be kept by hand.
 */
export type ConfirmationCodeAction = ActionsOf<typeof import('./actions')>;
