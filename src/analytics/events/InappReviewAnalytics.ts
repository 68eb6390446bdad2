/*
 * Sends review events straight through the service, with the fidelity origin and an explicit
 * choice of SDKs, Firebase and Smartlook.
 */
import { ZOVAnalyticsSdksEnum as SDK } from '@/core/enums/ZOVAnalyticsSdksEnum';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVInappReviewEnum } from '@/core/enums/ZOVInappReviewEnum';

import { AnalyticsService } from '../AnalyticsService';

const handleDefaultPress = (event: string) =>
  AnalyticsService.dispatchEvent(event, {
    data: { app_origin: ZOVAppProductEnum.FIDELITY },
    sdks: [SDK.Firebase, SDK.Smartlook],
  });

export const InappReviewAnalytics = {
  handleDefaultPress,
  // Binds the event, so callers pass nothing.
  notReviewPress: () => handleDefaultPress(ZOVInappReviewEnum.NOT_REVIEW),
};
