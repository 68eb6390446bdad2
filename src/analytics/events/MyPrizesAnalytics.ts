/*
 * Reports mission events and the opening of the orby help, adding the brand to each so that
 * callers need not pass it.
 */
import { ZOVMyPrizesAnalyticsEnum as EVENTS } from '@/core/enums/ZOVMyPrizesAnalyticsEnum';
import { BRAND } from '@/environments/brand';

import { withSafeReports, report } from './report';

interface Mission {
  readonly missionName: string;
}

export const MyPrizesAnalytics = withSafeReports({
  openMissionModal: ({ missionName }: Mission) => report(EVENTS.openMissionModal, { missionName, brand: BRAND }),
  // The quantity may come as a number or as text and is sent as text: 3 becomes '3'.
  startMission: ({ missionName, orbyMissionQuantity }: Mission & { readonly orbyMissionQuantity: string | number }) =>
    report(EVENTS.startMission, {
      missionName,
      orbyMissionQuantity: String(orbyMissionQuantity),
      brand: BRAND,
    }),
  openHowGetOrby: () => report(EVENTS.openHowGetOrby, { brand: BRAND }),
});
