import { AnalyticsService } from '@/analytics/AnalyticsService';
import { ZOVOrbyAnalyticsEventsEnum } from '@/core/enums/ZOVOrbyAnalyticsEventsEnum';

const known = Object.values(ZOVOrbyAnalyticsEventsEnum);

/**
 * Forwards an event of the partner programme to the app's analytics. `payload` is the JSON text of the whole report.
 */
export function reportEvent(name: string, payload: string) {
  const { events } = JSON.parse(payload) as {
    readonly events: readonly [{ readonly params: Record<string, unknown> }];
  };
  const event: string = known.find((one) => name.includes(one)) ?? name;
  AnalyticsService.dispatchEvent(event, { data: events[0].params });
}
