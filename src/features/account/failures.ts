import { ToastrService } from '@/components/popups/ToastrService';
import type { HttpError } from '@/core/http/HttpClient';

interface Refusal {
  readonly message?: string;
  readonly details?: { readonly error_description?: string };
}

const answerTo = (error: unknown) => (error as HttpError<Refusal | undefined> | undefined)?.response;

export const statusOf = (error: unknown) => answerTo(error)?.status;
/** Whether the back-end said no, and didn't just fail or stay silent. */
export function isRefused(error: unknown) {
  const status = statusOf(error) ?? 0;
  return status >= 400 && status < 500;
}
/** Why the back-end refused a request, in its own words. */
export const reasonOf = (error: unknown) => answerTo(error)?.data?.details?.error_description;
export const refusalOf = (error: unknown) => answerTo(error)?.data?.message;
export const messageOf = (error: unknown) => (error instanceof Error ? error.message : '');

/** Above an open modal as well as on a plain screen: each kind of toast shows in one of the two only. */
export function showToast(message: string) {
  ToastrService.showModalToastr(message);
  ToastrService.show(message);
}
export const showUnexpectedError = () => showToast('error:unexpected');
