import {
  ACTION_ADD_USER_DATA,
  ACTION_CLEAR_REDUCER_DATA,
  ACTION_SEND_PHOTOS_TO_SAP,
  ACTION_SEND_PHOTOS_TO_SAP_FAILED,
  ACTION_SEND_PHOTOS_TO_SAP_SUCCESS,
  ACTION_SET_COMPLETE_MODAL,
  ACTION_SET_CPF,
  ACTION_VALIDATE_USER_DATA,
  ACTION_VALIDATE_USER_DATA_FAILED,
  ACTION_VALIDATE_USER_DATA_SUCCESS,
  type IdentificationReviewAction,
  type ReviewedCustomer,
} from './actions';

/** Password reset with photos of an identity document. The photos are not part of the state. */
export interface ForgotPasswordIdentificationReviewState extends ReviewedCustomer {
  readonly isLoadingUserData: boolean;
  readonly isSendingData: boolean;
  /** False from sending the photos until the customer has confirmed the message about it. */
  readonly isFlowComplete: boolean;
}

declare module '@/core/state' {
  interface RootState {
    forgotPasswordIdentificationReview: ForgotPasswordIdentificationReviewState;
  }
}

const initial: ForgotPasswordIdentificationReviewState = {
  cpf: '',
  firstName: '',
  email: '',
  birthDate: '',
  phone: { prefix: '', phoneNumber: '', type: '' },
  isLoadingUserData: false,
  isSendingData: false,
  isFlowComplete: true,
};

export function ForgotPasswordIdentificationReviewReducer(
  state = initial,
  action: IdentificationReviewAction,
): ForgotPasswordIdentificationReviewState {
  switch (action.type) {
    case ACTION_VALIDATE_USER_DATA:
      return { ...state, isLoadingUserData: true };
    case ACTION_VALIDATE_USER_DATA_SUCCESS:
    case ACTION_VALIDATE_USER_DATA_FAILED:
      return { ...state, isLoadingUserData: false };
    case ACTION_SEND_PHOTOS_TO_SAP:
      return { ...state, isSendingData: true, isFlowComplete: false };
    case ACTION_SEND_PHOTOS_TO_SAP_SUCCESS:
      return { ...state, isSendingData: false, isFlowComplete: false };
    case ACTION_SEND_PHOTOS_TO_SAP_FAILED:
      return { ...state, isSendingData: false, isFlowComplete: true };
    case ACTION_ADD_USER_DATA:
      return { ...state, ...action.payload.userData };
    case ACTION_SET_COMPLETE_MODAL:
      return { ...state, isFlowComplete: true };
    case ACTION_SET_CPF:
      return { ...state, cpf: action.payload.cpf };
    case ACTION_CLEAR_REDUCER_DATA:
      return initial;
    default:
      return state;
  }
}
