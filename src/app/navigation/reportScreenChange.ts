/*
 * Passes each route change to a fixed list of receivers, one after another in list order, and
 * sends what they throw to SentryService.
 */
import { AnalyticsService } from '@/analytics/AnalyticsService';
import { AdverioTracking } from '@/analytics/services/AdverioTracking';
import { SmartlookService } from '@/analytics/services/SmartlookService';
import { emitter } from '@/core/emitter';
import { SentryService } from '@/core/reporting/SentryService';

type Receiver = (previous: string, current: string) => void;

/**
 * Each receiver takes the previous route first, whatever its parameters are called. The arrow
 * functions keep the services' methods bound to their objects.
 */
const receivers: readonly Receiver[] = [
  (previous, current) => AdverioTracking.onPageChange(previous, current),
  (previous, current) => SmartlookService.trackChangeScreen(previous, current),
  (from, to) => SentryService.setBreadcrumb({ type: 'navigation', data: { from, to } }),
  (previousRouteName, currentRouteName) =>
    emitter.emit(AnalyticsService.SEND_OPEN_SCREEN, { currentRouteName, previousRouteName }),
];

/** Reports the previous and the new route to each tracking service; a failure in one doesn't stop the others. */
export function reportScreenChange(previous: string, current: string) {
  for (const receive of receivers) {
    // Inside the loop, so that a throw skips one receiver and not the rest.
    try {
      receive(previous, current);
    } catch (error) {
      SentryService.captureException(error);
    }
  }
}
