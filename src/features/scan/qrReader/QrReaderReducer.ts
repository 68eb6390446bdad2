/*
 * Tracks one QR code at a time: a start replaces the code and drops the last alert, and an end
 * drops the code and keeps the alert or null.
 */
import {
  ACTION_CLEAR_ERROR,
  ACTION_QR_READER_END,
  ACTION_QR_READER_START,
  type QrReaderAction,
  type ReaderAlert,
} from './actions';

export interface QrReaderState {
  readonly isLoading: boolean;
  /** Text of the QR code that is being handled. */
  readonly qrData: string | null;
  readonly errorObj: ReaderAlert | null;
}

/**
 * Merges the slice into RootState, so the reducer must be registered under the key qrReader.
 */
declare module '@/core/state' {
  interface RootState {
    qrReader: QrReaderState;
  }
}

const initial: QrReaderState = { isLoading: false, qrData: null, errorObj: null };

export function QrReaderReducer(state = initial, action: QrReaderAction): QrReaderState {
  switch (action.type) {
    case ACTION_QR_READER_START:
      return { isLoading: true, qrData: action.payload.qrData, errorObj: null };
    case ACTION_QR_READER_END:
      return { isLoading: false, qrData: null, errorObj: action.payload.errorObj };
    case ACTION_CLEAR_ERROR:
      return initial;
    default:
      return state;
  }
}
