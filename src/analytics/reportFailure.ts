import { SentryService } from '@/core/reporting/SentryService';

/** Errors of analytics go to the crash reporter and never reach the app. */
export const reportFailure = (where: string, eventName: string, error: unknown) =>
  SentryService.captureExceptionWithContext(error, `Exception event ${where.toLowerCase()}`, { eventName });
