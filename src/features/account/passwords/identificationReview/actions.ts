import type { ActionsOf } from '@/core/ActionsOf';
import type { Phone } from '@/core/models/Phone';

import type { Submission } from '../../signIn/actions';

const typeOf = <Name extends string>(name: Name) => `FORGOT_PASSWORD_IDENTIFICATION_REVIEW.${name}` as const;

export const ACTION_ADD_FRONT_PHOTO = typeOf('ADD_FRONT_PHOTO');
export const ACTION_ADD_BACK_PHOTO = typeOf('ADD_BACK_PHOTO');
export const ACTION_ADD_SELFIE = typeOf('ADD_SELFIE');
const ACTION_ADD_PHOTO_FAILED = typeOf('ADD_PHOTO_FAILED');
export const ACTION_REMOVE_PHOTOS_FROM_STORAGE = typeOf('REMOVE_PHOTOS_FROM_STORAGE');
const ACTION_REMOVE_PHOTOS_FROM_STORAGE_SUCCESS = typeOf('REMOVE_PHOTOS_FROM_STORAGE_SUCCESS');
const ACTION_REMOVE_PHOTOS_FROM_STORAGE_FAILED = typeOf('REMOVE_PHOTOS_FROM_STORAGE_FAILED');
export const ACTION_VALIDATE_USER_DATA = typeOf('VALIDATE_USER_DATA');
export const ACTION_VALIDATE_USER_DATA_SUCCESS = typeOf('VALIDATE_USER_DATA_SUCCESS');
export const ACTION_VALIDATE_USER_DATA_FAILED = typeOf('VALIDATE_USER_DATA_FAILED');
export const ACTION_SEND_PHOTOS_TO_SAP = typeOf('SEND_PHOTOS_TO_SAP');
export const ACTION_SEND_PHOTOS_TO_SAP_SUCCESS = typeOf('SEND_PHOTOS_TO_SAP_SUCCESS');
export const ACTION_SEND_PHOTOS_TO_SAP_FAILED = typeOf('SEND_PHOTOS_TO_SAP_FAILED');
export const ACTION_ADD_USER_DATA = typeOf('ADD_USER_DATA');
export const ACTION_CLEAR_REDUCER_DATA = typeOf('CLEAR_REDUCER_DATA');
export const ACTION_SET_COMPLETE_MODAL = typeOf('SET_COMPLETE_MODAL');
export const ACTION_SET_CPF = typeOf('SET_CPF');

/** Registration data that customers without access to their phone and e-mail must know, as entered. */
export interface RegistrationFacts {
  readonly firstName: string;
  readonly email: string;
  readonly cellphone: string;
  /** Formatted as "DD/MM/YYYY". */
  readonly birthDate: string;
}

/** The same data in the format of the back-end. */
export interface ReviewedCustomer extends Omit<RegistrationFacts, 'cellphone'> {
  /** Digits only. */
  readonly cpf: string;
  readonly phone: Partial<Phone>;
}

/** Called with whether the photo was saved. */
type OnSaved = (isSaved: boolean) => void;

// These three save a photo, given in base64.
export const addFrontPhoto = (frontPhotoBase64: string, onSaved?: OnSaved) =>
  ({ type: ACTION_ADD_FRONT_PHOTO, payload: { frontPhotoBase64, onSaved } }) as const;
export const addBackPhoto = (backPhotoBase64: string, onSaved?: OnSaved) =>
  ({ type: ACTION_ADD_BACK_PHOTO, payload: { backPhotoBase64, onSaved } }) as const;
export const addSelfie = (selfieBase64: string, onSaved?: OnSaved) =>
  ({ type: ACTION_ADD_SELFIE, payload: { selfieBase64, onSaved } }) as const;
export const addPhotoFailed = () => ({ type: ACTION_ADD_PHOTO_FAILED }) as const;

export const removePhotosFromStorage = () => ({ type: ACTION_REMOVE_PHOTOS_FROM_STORAGE }) as const;
export const removePhotosFromStorageSuccess = () => ({ type: ACTION_REMOVE_PHOTOS_FROM_STORAGE_SUCCESS }) as const;
export const removePhotosFromStorageFailed = () => ({ type: ACTION_REMOVE_PHOTOS_FROM_STORAGE_FAILED }) as const;

export const validateUserData = (payload: Submission<RegistrationFacts>) =>
  ({ type: ACTION_VALIDATE_USER_DATA, payload }) as const;
export const validateUserDataSuccess = () => ({ type: ACTION_VALIDATE_USER_DATA_SUCCESS }) as const;
export const validateUserDataFailed = (error?: unknown) =>
  ({ type: ACTION_VALIDATE_USER_DATA_FAILED, payload: { error } }) as const;

export const sendPhotosToSap = () => ({ type: ACTION_SEND_PHOTOS_TO_SAP }) as const;
export const sendPhotosToSapSuccess = () => ({ type: ACTION_SEND_PHOTOS_TO_SAP_SUCCESS }) as const;
export const sendPhotosToSapFailed = (error?: unknown) =>
  ({ type: ACTION_SEND_PHOTOS_TO_SAP_FAILED, payload: { error } }) as const;

export const addUserData = (userData: Partial<ReviewedCustomer>) =>
  ({ type: ACTION_ADD_USER_DATA, payload: { userData } }) as const;
export const clearReducerData = () => ({ type: ACTION_CLEAR_REDUCER_DATA }) as const;
/** Dispatched when the customer has confirmed the message that the photos arrived. */
export const completeFlowModal = () => ({ type: ACTION_SET_COMPLETE_MODAL }) as const;
export const setCpf = (cpf: string) => ({ type: ACTION_SET_CPF, payload: { cpf } }) as const;

export type IdentificationReviewAction = ActionsOf<typeof import('./actions')>;
