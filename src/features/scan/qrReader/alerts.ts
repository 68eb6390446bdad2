/*
 * Maps whatever was thrown while opening a QR code to an alert, testing the specific errors before
 * the general ones.
 */
import { HttpError } from '@/core/http/HttpClient';
import { StoreUnavailable } from '@/features/scan/scanStore/identifyStore';

import type { ReaderAlert } from './actions';

const DIFFICULT = 'home:buttons:qrcode-alert:title';

export const unreadable: ReaderAlert = {
  title: DIFFICULT,
  text: 'home:buttons:qrcode-alert:text',
  button: 'common:got-it',
};

const invalid: ReaderAlert = { title: DIFFICULT, text: 'common:invalid-qr-code', button: 'common:try-again' };

const unavailable = (text: string): ReaderAlert => ({
  title: 'scan:store-communication:scan-unavailable-alert:title',
  text,
  button: 'common:got-it',
});

const messageOf = (error: HttpError) =>
  (error.response?.data as { readonly message?: unknown } | null | undefined)?.message;

/** Returns the message for a QR code that couldn't be opened. */
export function alertFor(error: unknown) {
  if (error instanceof StoreUnavailable) return unavailable(error.text);
  if (!(error instanceof HttpError)) return invalid;
  // An HttpError without a response carries no message to show, so the connection text is used and
  // the button offers another try.
  if (!error.response) return { ...unavailable('error:connection'), button: 'common:try-again' };
  const message = messageOf(error);
  // Only a non-empty string is shown; a missing, empty or non-string message gives the invalid
  // alert.
  return typeof message === 'string' && message ? unavailable(message) : invalid;
}
