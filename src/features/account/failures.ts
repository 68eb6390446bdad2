/*
 * Helps error handlers: gets an error's message, or an empty text for a thrown value that isn't an
 * `Error`, and shows a general toast.
 */
import { ToastrService } from '@/core/app/ToastrService';

export const messageOf = (error: unknown) => (error instanceof Error ? error.message : '');

export const showUnexpectedError = () => ToastrService.show('error:unexpected');
