import { emitter } from '@/core/emitter';
import type { KeyOrText, TextParams } from '@/core/getText';

export interface Toast {
  /** Text key or text. */
  message: string;
  /** Time until the toast fades out, in milliseconds. */
  time: number;
  params: TextParams;
}

const EVENTS = {
  TOASTR_CREATED: 'TOASTR_CREATED.SHOW',
  TOASTR_MODAL_CREATED: 'TOASTR_MODAL_CREATED.SHOW',
} as const;

/** Shows short messages from anywhere in the app. */
export const ToastrService = {
  EVENTS,
  show: <const K extends string>(message: KeyOrText<K>, time?: number, params?: TextParams) =>
    ToastrService.createToastr(EVENTS.TOASTR_CREATED, message, time, params),
  /** Shows a message above an open modal, and only there. */
  showModalToastr: <const K extends string>(message: KeyOrText<K>, time?: number) =>
    ToastrService.createToastr(EVENTS.TOASTR_MODAL_CREATED, message, time),
  createToastr(event: string, message: string, time = 3000, params: TextParams = {}) {
    // Some responses lack the text for the customer.
    if (message) emitter.emit(event, { message, time, params } satisfies Toast);
  },
};
