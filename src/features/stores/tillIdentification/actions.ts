/*
 * Defines the actions that connect the screens, the sagas and the reducer of the till
 * identification. sendQrCode starts a request in mobilePaymentSaga, which ends in
 * sendQrCodeSuccess or sendQrCodeFailure; noticeSaga answers both with an alert and puts
 * resetQrCodeAlerts once it is closed. A success is followed by resetIdentificationState when its
 * time has run out. handleMobilePaymentNavigation is meant for the saga, and the reducer ignores
 * it.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { Store } from '@/core/models/Store';

/**
 * Generic over the literal name, so that typeOf('ACTION_SHOW_CAMERA') has the type
 * 'MOBILE_PAYMENT.ACTION_SHOW_CAMERA' and not just string. The reducer's switch needs such
 * literals to narrow the payload.
 */
const typeOf = <Name extends string>(name: Name) => `MOBILE_PAYMENT.${name}` as const;

export const ACTION_SEND_QRCODE = typeOf('ACTION_SEND_QRCODE');
export const ACTION_SEND_QRCODE_SUCCESS = typeOf('ACTION_SEND_QRCODE_SUCCESS');
export const ACTION_SEND_QRCODE_FAILURE = typeOf('ACTION_SEND_QRCODE_FAILURE');
export const ACTION_RESET_IDENTIFICATION_STATE = typeOf('ACTION_RESET_IDENTIFICATION_STATE');
export const ACTION_RESET_QRCODE_ALERTS = typeOf('ACTION_RESET_QRCODE_ALERTS');
export const ACTION_SHOW_IDENTIFIED_ALERT = typeOf('ACTION_SHOW_IDENTIFIED_ALERT');
export const ACTION_SHOW_QRCODE_ALERT = typeOf('ACTION_SHOW_QRCODE_ALERT');
export const ACTION_SHOW_CAMERA = typeOf('ACTION_SHOW_CAMERA');
export const ACTION_HIDE_CAMERA = typeOf('ACTION_HIDE_CAMERA');
export const SEND_HIDE_LOADER = typeOf('SEND_HIDE_LOADER');
export const ACTION_SET_STORES = typeOf('ACTION_SET_STORES');
export const ACTION_MOBILE_PAYMENT_HANDLE_NAVIGATION = typeOf('ACTION_MOBILE_PAYMENT_HANDLE_NAVIGATION');

/** Content of a till's QR code. */
export interface Till {
  readonly storeId: string | number;
  readonly posId: string | number;
}

/** Identifies the customer at a till. */
export const sendQrCode = (till: Till) => ({ type: ACTION_SEND_QRCODE, payload: till }) as const;
/**
 * The answer can stay unknown, because the reducer copies its fields without reading them and
 * leaves out those that the slice defines itself.
 */
export const sendQrCodeSuccess = (answer: unknown) => ({ type: ACTION_SEND_QRCODE_SUCCESS, payload: answer }) as const;
export const sendQrCodeFailure = () => ({ type: ACTION_SEND_QRCODE_FAILURE }) as const;
export const resetIdentificationState = () => ({ type: ACTION_RESET_IDENTIFICATION_STATE }) as const;
/**
 * Clears both alert flags but not `identified`: closing an alert doesn't end the identification.
 */
export const resetQrCodeAlerts = () => ({ type: ACTION_RESET_QRCODE_ALERTS }) as const;
export const showIdentifiedAlert = () => ({ type: ACTION_SHOW_IDENTIFIED_ALERT }) as const;
export const showQrcodeAlert = () => ({ type: ACTION_SHOW_QRCODE_ALERT }) as const;
export const showCamera = () => ({ type: ACTION_SHOW_CAMERA }) as const;
export const hideCamera = () => ({ type: ACTION_HIDE_CAMERA }) as const;
export const sendHideLoader = () => ({ type: SEND_HIDE_LOADER }) as const;
/** Stores near the customer that accept payments by the app. */
export const setStores = (stores: readonly Store[]) => ({ type: ACTION_SET_STORES, payload: stores }) as const;
/** Opens the tutorial, the QR-code reader, or the message that the customer is already identified. */
export const handleMobilePaymentNavigation = () => ({ type: ACTION_MOBILE_PAYMENT_HANDLE_NAVIGATION }) as const;

export type MobilePaymentAction = ActionsOf<typeof import('./actions')>;
