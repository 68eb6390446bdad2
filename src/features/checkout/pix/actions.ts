import type { ActionsOf } from '@/core/ActionsOf';
import { ZOVOrderErrorCode } from '@/core/enums/ZOVOrderErrorCode';
import type { ZOVPaymentPixStatusEnum } from '@/core/enums/ZOVPaymentPixStatusEnum';

export const GENERATE_PIX_QR_CODE = 'PIX.GENERATE_PIX_QR_CODE';
export const GENERATE_PIX_QR_CODE_SUCCESS = 'PIX.GENERATE_PIX_QR_CODE_SUCCESS';
export const GENERATE_PIX_QR_CODE_FAILED = 'PIX.GENERATE_PIX_QR_CODE_FAILED';
export const PIX_SECRET_NOT_GENERATED = 'PIX.PIX_SECRET_NOT_GENERATED';
export const PIX_PAYMENT_EXPIRATION = 'PIX.PIX_PAYMENT_EXPIRATION';
export const PIX_VALIDATE = 'PIX.PIX_VALIDATE';
export const PIX_VALIDATE_SUCCESS = 'PIX.PIX_VALIDATE_SUCCESS';
export const PIX_BUYER_VALIDATE = 'PIX.PIX_BUYER_VALIDATE';
export const PIX_BUYER_VALIDATE_SUCCESS = 'PIX.PIX_BUYER_VALIDATE_SUCCESS';
export const PIX_BUYER_VALIDATE_FAILED = 'PIX.PIX_BUYER_VALIDATE_FAILED';
export const PIX_STOMP_VALIDATE = 'PIX.PIX_STOMP_VALIDATE';
export const PIX_CATCH_UP = 'PIX.PIX_CATCH_UP';
export const PIX_CLEAN_UP_STATE = 'PIX.PIX_CLEAN_UP_STATE';

type Id = string | number;

interface Validation {
  readonly basketId: Id;
  readonly QRCodeStatus?: ZOVPaymentPixStatusEnum | null | undefined;
  /** Message of the live channel. */
  readonly topicResponse?: unknown;
  /** The customer requested the check. */
  readonly isBuyerCheckup?: boolean;
}

// Each action names the ordered basket group: groceries may wait for their payment while the customer pays in a store.

/** Requests the code that pays the order of a basket group. */
export const generatePixQrCode = (basketId: Id) => ({ type: GENERATE_PIX_QR_CODE, payload: { basketId } }) as const;
export const generatePixQrCodeSuccess = (basketId: Id, qrCodeString: string, qrCodeExpirationDate: string) =>
  ({ type: GENERATE_PIX_QR_CODE_SUCCESS, payload: { basketId, qrCodeString, qrCodeExpirationDate } }) as const;
export const generatePixQrCodeFailed = (basketId: Id) =>
  ({ type: GENERATE_PIX_QR_CODE_FAILED, payload: { basketId } }) as const;
export const pixSecretNotGenerated = (basketId: Id) =>
  ({
    type: PIX_SECRET_NOT_GENERATED,
    payload: { basketId, errorCode: ZOVOrderErrorCode.PIX_SECRET_NOT_GENERATED },
  }) as const;
export const pixPaymentExpiration = (basketId: Id) =>
  ({ type: PIX_PAYMENT_EXPIRATION, payload: { basketId, errorCode: ZOVOrderErrorCode.PIX_PAYMENT_EXPIRED } }) as const;
export const pixValidate = (payload: Validation) => ({ type: PIX_VALIDATE, payload }) as const;
export const pixValidateSuccess = (basketId: Id) => ({ type: PIX_VALIDATE_SUCCESS, payload: { basketId } }) as const;
/** Checks the payment at the customer's request. */
export const pixBuyerValidate = (basketId: Id) => ({ type: PIX_BUYER_VALIDATE, payload: { basketId } }) as const;
export const pixBuyerValidateSuccess = (basketId: Id) =>
  ({ type: PIX_BUYER_VALIDATE_SUCCESS, payload: { basketId } }) as const;
export const pixBuyerValidateFailed = (basketId: Id) =>
  ({ type: PIX_BUYER_VALIDATE_FAILED, payload: { basketId } }) as const;
/** Handles a message of the live channel about the payment. */
export const pixStompValidate = (payload: {
  readonly basketId: Id;
  readonly message: unknown;
  readonly topic: string;
}) => ({ type: PIX_STOMP_VALIDATE, payload }) as const;
/**
 * Checks the payment after a time without the live channel, as while the customer paid in the bank's app. With `isOver`
 * the time to pay seems to have ended: the check is repeated until the back-end confirms that, or the payment.
 */
export const pixCatchUp = (basketId: Id, isOver = false) =>
  ({ type: PIX_CATCH_UP, payload: { basketId, isOver } }) as const;
export const pixCleanUpState = (basketId: Id) => ({ type: PIX_CLEAN_UP_STATE, payload: { basketId } }) as const;

export type PixAction = ActionsOf<typeof import('./actions')>;
