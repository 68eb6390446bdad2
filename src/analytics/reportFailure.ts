import { SentryService } from '@/core/reporting/SentryService';

/** Analytics never fail towards the app: what went wrong goes to the crash reporter. */
export const reportFailure = (where: string, eventName: string, error: unknown) =>
  SentryService.captureExceptionWithContext(error, `Exception event ${where.toLowerCase()}`, { eventName });
