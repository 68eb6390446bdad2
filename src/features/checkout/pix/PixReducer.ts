/*
 * Holds the state of Pix payments, one entry for each basket group, so that two orders can wait at
 * once. PixReducer finds the entry that an action names and lets paymentReducer work out its next
 * value. Readers go through selectPixState, which stands in a blank payment where there is no
 * entry.
 */
import type { ZOVOrderErrorCode } from '@/core/enums/ZOVOrderErrorCode';
import type { RootState } from '@/core/state';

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

/** One payment that the app waits for. */
interface PixPayment {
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

/** Payments by the id of the ordered basket group. */
type PixState = Readonly<Record<string, PixPayment | undefined>>;

/**
 * Adds the slice to the app's state type only; the reducer must be mounted under the same key,
 * pix.
 */
declare module '@/core/state' {
  interface RootState {
    pix: PixState;
  }
}

const initial: PixPayment = {
  isFetchingSecret: false,
  qrCodeString: '',
  qrCodeExpirationDate: '',
  isErrorLoading: false,
  isValidatingPix: false,
  pixOrderError: '',
  hasPaymentBeenValidated: false,
};

function paymentReducer(payment: PixPayment, action: PixAction): PixPayment {
  switch (action.type) {
    case GENERATE_PIX_QR_CODE:
      return { ...payment, isFetchingSecret: true };
    case GENERATE_PIX_QR_CODE_SUCCESS: {
      const { qrCodeString, qrCodeExpirationDate } = action.payload;
      return { ...payment, isFetchingSecret: false, qrCodeString, qrCodeExpirationDate };
    }
    case GENERATE_PIX_QR_CODE_FAILED:
      // Ends the fetching but keeps the rest. While no code is stored, PixCode goes on showing its
      // loader.
      return { ...payment, isFetchingSecret: false };
    case PIX_SECRET_NOT_GENERATED:
    case PIX_PAYMENT_EXPIRATION:
      // Both cases block the code: PixCode shows a loader instead, and BasePixScreen hides its
      // question about quitting.
      return { ...payment, isErrorLoading: true, pixOrderError: action.payload.errorCode };
    // A confirmation can follow an error, so it clears isErrorLoading as well as both running
    // flags.
    case PIX_VALIDATE_SUCCESS:
      return {
        ...payment,
        isValidatingPix: false,
        isFetchingSecret: false,
        isErrorLoading: false,
        hasPaymentBeenValidated: true,
      };
    case PIX_BUYER_VALIDATE:
      return { ...payment, isValidatingPix: true };
    case PIX_BUYER_VALIDATE_SUCCESS:
    case PIX_BUYER_VALIDATE_FAILED:
      return { ...payment, isValidatingPix: false };
    // Actions that only ask for a check, such as PIX_VALIDATE or PIX_CATCH_UP, change nothing
    // here.
    default:
      return payment;
  }
}

/**
 * Object keys are strings, so the ids 42 and '42' find the same payment. The fallback is one
 * shared object, so a selector returning it does not cause renders.
 */
export const selectPixState = ({ pix }: Pick<RootState, 'pix'>, basketId: string | number) => pix[basketId] ?? initial;

export function PixReducer(state: PixState = {}, action: PixAction): PixState {
  // Must come before the payload is read, since other actions need not carry a basketId. A new Pix
  // action needs this prefix and a basketId to be handled.
  if (!action.type.startsWith('PIX.')) return state;
  const { basketId } = action.payload;
  // Cleaning up stores undefined under the id, after which selectPixState gives the blank payment
  // again.
  const payment =
    action.type === PIX_CLEAN_UP_STATE ? undefined : paymentReducer(selectPixState({ pix: state }, basketId), action);
  return { ...state, [basketId]: payment };
}
