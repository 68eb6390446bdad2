import type { ZOVOrderErrorCode } from '@/core/enums/ZOVOrderErrorCode';

import {
  GENERATE_PIX_QR_CODE,
  GENERATE_PIX_QR_CODE_FAILED,
  GENERATE_PIX_QR_CODE_SUCCESS,
  PIX_BUYER_VALIDATE,
  PIX_BUYER_VALIDATE_FAILED,
  PIX_BUYER_VALIDATE_SUCCESS,
  PIX_CLEAN_UP_STATE,
  PIX_PAYMENT_EXPIRATION,
  PIX_SECRET_NOT_GENERATED,
  PIX_VALIDATE_SUCCESS,
  type PixAction,
} from './actions';

/** The Pix payment that the app waits for; there is only one at a time. */
export interface PixState {
  readonly isFetchingSecret: boolean;
  /** Code that the customer pastes into the bank's app. */
  readonly qrCodeString: string;
  readonly qrCodeExpirationDate: string;
  readonly isErrorLoading: boolean;
  /** A check that the customer requested is running. */
  readonly isValidatingPix: boolean;
  readonly pixOrderError: ZOVOrderErrorCode | '';
  /** The payment is confirmed. */
  readonly hasPaymentBeenValidated: boolean;
}

declare module '@/core/state' {
  interface RootState {
    pix: PixState;
  }
}

const initial: PixState = {
  isFetchingSecret: false,
  qrCodeString: '',
  qrCodeExpirationDate: '',
  isErrorLoading: false,
  isValidatingPix: false,
  pixOrderError: '',
  hasPaymentBeenValidated: false,
};

export function PixReducer(state = initial, action: PixAction): PixState {
  switch (action.type) {
    case GENERATE_PIX_QR_CODE:
      return { ...state, isFetchingSecret: true };
    case GENERATE_PIX_QR_CODE_SUCCESS:
      return { ...state, isFetchingSecret: false, ...action.payload };
    case GENERATE_PIX_QR_CODE_FAILED:
      return { ...state, isFetchingSecret: false };
    case PIX_SECRET_NOT_GENERATED:
    case PIX_PAYMENT_EXPIRATION:
      return { ...state, isErrorLoading: true, pixOrderError: action.payload.errorCode };
    case PIX_VALIDATE_SUCCESS:
      return {
        ...state,
        isValidatingPix: false,
        isFetchingSecret: false,
        isErrorLoading: false,
        hasPaymentBeenValidated: true,
      };
    case PIX_BUYER_VALIDATE:
      return { ...state, isValidatingPix: true };
    case PIX_BUYER_VALIDATE_SUCCESS:
    case PIX_BUYER_VALIDATE_FAILED:
      return { ...state, isValidatingPix: false };
    case PIX_CLEAN_UP_STATE:
      return initial;
    default:
      return state;
  }
}
