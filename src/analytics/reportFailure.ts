import { SentryService } from '@/core/reporting/SentryService';

/** Sends errors of analytics to the crash reporter, so that they never reach the app. */
export const reportFailure = (where: string, eventName: string, error: unknown) =>
  SentryService.captureExceptionWithContext(error, `Exception event ${where.toLowerCase()}`, { eventName });
