import { SentryService } from '@/core/reporting/SentryService';

import { isRefused } from './refusal';
import { SessionEnded } from './SessionEnded';

/**
 * Reports an error that the app has handled, so that developers learn about it: `catch (error) { reportHandled(error,
 * 'offer mapping'); return none; }`
 */
export function reportHandled(error: unknown, what: string) {
  // Neither a sign-out nor a rejected request is a fault of the app.
  if (error instanceof SessionEnded || isRefused(error)) return;
  SentryService.captureExceptionWithContext(error, 'Handled exception', { what });
}
