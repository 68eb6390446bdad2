import { isRefused } from '../http/refusal';
import { SessionEnded } from '../http/SessionEnded';
import { SentryService } from './SentryService';

/**
 * Tells the crash reporter of an error that the app copes with, so that developers learn of it too:
 * `catch (error) { reportHandled(error, 'offer mapping'); return none; }`
 */
export function reportHandled(error: unknown, what: string) {
  // The customer signed out meanwhile, or the back-end said no: nothing went wrong.
  if (error instanceof SessionEnded || isRefused(error)) return;
  SentryService.captureExceptionWithContext(error, 'Handled exception', { what });
}
