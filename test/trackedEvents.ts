import { AnalyticsService } from '@/analytics/AnalyticsService';
// Loaded before the tests, whose timeout would also count the import.
import '@/analytics/sdks/eventMaps';
import { ZOVAnalyticsSdksEnum } from '@/core/enums/ZOVAnalyticsSdksEnum';
import { flushEvents } from '@/platform/vendors/sendToVendor';

import type { Tracked } from '../sandbox/routes.ts';

interface Sandbox {
  readonly events: (sdk?: string) => readonly Tracked[];
}

/** Returns everything reported to a tracking SDK ("adobe", "appsflyer", "firebase" …) before this call. */
export async function trackedEvents(sandbox: Sandbox, sdk: string) {
  // Events arrive in order: once this one is there, all earlier ones are.
  const last = `last ${Math.random()}`;
  AnalyticsService.dispatchEvent(last, { sdks: [ZOVAnalyticsSdksEnum.Firebase], customerId: 'test' });
  await vi.waitFor(async () => {
    await flushEvents();
    expect(sandbox.events('firebase').some(({ event }) => event === last)).toBe(true);
  }, 4000);
  return sandbox
    .events(sdk)
    .filter(({ event }) => !event.startsWith('last '))
    .map(({ event, payload }) => ({ event, payload: payload as Record<string, unknown> }));
}
