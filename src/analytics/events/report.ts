import { AnalyticsService, type DispatchOptions } from '../AnalyticsService';
import type { EventData, EventName } from '../EventData';
import { reportFailure } from '../reportFailure';

/** Sends an event to all SDKs. */
export const report = <N extends EventName>(event: N, data: EventData[N], sections?: readonly string[]) =>
  AnalyticsService.dispatchEvent(event, ...([{ data }, sections] as unknown as DispatchOptions<N>));

type Reports = Readonly<Record<string, (...args: never[]) => void>>;

/** Reports errors while building an event's data, such as for a product without a name, instead of throwing them. */
export const withSafeReports = <T extends Reports>(reports: T) =>
  Object.fromEntries(
    Object.entries(reports).map(([name, send]) => [
      name,
      (...args: never[]) => {
        try {
          send(...args);
        } catch (error) {
          reportFailure('data', name, error);
        }
      },
    ]),
  ) as T;
