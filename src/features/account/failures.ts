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

export const showUnexpectedError = () => ToastrService.show('error:unexpected');
