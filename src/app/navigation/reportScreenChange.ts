import { emitter } from '@/core/emitter';
import { SentryService } from '@/core/reporting/SentryService';

/** Tells the tracking services which screen follows which, by their routes' names. */
export function reportScreenChange(previous: string, current: string) {
  SentryService.setBreadcrumb({ type: 'navigation', data: { from: previous, to: current } });
  emitter.emit('SEND_OPEN_SCREEN', { currentRouteName: current, previousRouteName: previous });
}
