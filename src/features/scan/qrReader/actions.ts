import type { ActionsOf } from '@/core/ActionsOf';

export const ACTION_QR_READER_START = 'QR_READER.START';
export const ACTION_QR_READER_END = 'QR_READER.END';
export const ACTION_CLEAR_ERROR = 'QR_READER.CLEAR_ERROR';

/** Message about a QR code; its texts are text keys or finished texts. */
export interface ReaderAlert {
  readonly title: string;
  readonly text: string;
  readonly button: string;
  /** Address that the button opens in the browser. */
  readonly page?: string;
}

export const qrReaderStart = (qrData: string) => ({ type: ACTION_QR_READER_START, payload: { qrData } }) as const;
export const qrReaderEnd = (errorObj: ReaderAlert | null) =>
  ({ type: ACTION_QR_READER_END, payload: { errorObj } }) as const;
export const clearError = () => ({ type: ACTION_CLEAR_ERROR }) as const;

export type QrReaderAction = ActionsOf<typeof import('./actions')>;
