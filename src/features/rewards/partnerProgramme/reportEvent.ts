import { AnalyticsService } from '@/analytics/AnalyticsService';
import { ZOVOrbyAnalyticsEventsEnum } from '@/core/enums/ZOVOrbyAnalyticsEventsEnum';

const known = Object.values(ZOVOrbyAnalyticsEventsEnum);

/** Passes an event of the programme on, which comes with all that is sent with it as JSON text. */
export function reportEvent(name: string, payload: string) {
  const { events } = JSON.parse(payload) as {
    readonly events: readonly [{ readonly params: Record<string, unknown> }];
  };
  const event: string = known.find((one) => name.includes(one)) ?? name;
  AnalyticsService.dispatchEvent(event, { data: events[0].params });
}
