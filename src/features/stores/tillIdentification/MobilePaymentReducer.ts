import type { Store } from '@/core/models/Store';
import { isObject } from '@/utils/isObject';

import {
  ACTION_HIDE_CAMERA,
  ACTION_RESET_IDENTIFICATION_STATE,
  ACTION_RESET_QRCODE_ALERTS,
  ACTION_SEND_QRCODE,
  ACTION_SEND_QRCODE_FAILURE,
  ACTION_SEND_QRCODE_SUCCESS,
  ACTION_SET_STORES,
  ACTION_SHOW_CAMERA,
  ACTION_SHOW_IDENTIFIED_ALERT,
  ACTION_SHOW_QRCODE_ALERT,
  type MobilePaymentAction,
  SEND_HIDE_LOADER,
} from './actions';

const initial = {
  /** The customer has identified at a till within the last 30 seconds. */
  identified: false,
  identifiedAlert: false,
  qrcodeAlertVisible: false,
  showCamera: false,
  loading: false,
  /** Nearby stores where customers can identify at the till, nearest first. */
  stores: [] as readonly Store[],
};

/** Also holds the fields of the last QR code and of the last response. */
export type MobilePaymentState = Readonly<typeof initial> & { readonly [field: string]: unknown };

declare module '@/core/state' {
  interface RootState {
    mobilePayment: MobilePaymentState;
  }
}

/** Adds fields of a QR code or a response, except those that would overwrite the slice's own. */
function withFields(state: MobilePaymentState, fields: unknown): MobilePaymentState {
  const others = Object.entries(isObject(fields) ? fields : {}).filter(([name]) => !Object.hasOwn(initial, name));
  return { ...state, ...Object.fromEntries(others) };
}

export function MobilePaymentReducer(
  state: MobilePaymentState = initial,
  action: MobilePaymentAction,
): MobilePaymentState {
  switch (action.type) {
    case ACTION_SEND_QRCODE:
      return { ...withFields(state, action.payload), loading: true };
    case ACTION_SEND_QRCODE_SUCCESS:
      return { ...withFields(state, action.payload), identified: true, identifiedAlert: true };
    case ACTION_SEND_QRCODE_FAILURE:
      return { ...state, loading: false, identified: false, qrcodeAlertVisible: true };
    case ACTION_RESET_IDENTIFICATION_STATE:
      return { ...state, identified: false };
    case ACTION_RESET_QRCODE_ALERTS:
      return { ...state, identifiedAlert: false, qrcodeAlertVisible: false };
    case ACTION_SHOW_IDENTIFIED_ALERT:
      return { ...state, identifiedAlert: true };
    case ACTION_SHOW_QRCODE_ALERT:
      return { ...state, qrcodeAlertVisible: true };
    case ACTION_SHOW_CAMERA:
      return { ...state, showCamera: true };
    case ACTION_HIDE_CAMERA:
      return { ...state, showCamera: false };
    case SEND_HIDE_LOADER:
      return { ...state, loading: false };
    case ACTION_SET_STORES:
      return { ...state, stores: action.payload };
    default:
      return state;
  }
}
