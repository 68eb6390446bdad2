import { useEffect } from 'react';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { AdobeAnalyticsService } from '@/analytics/services/AdobeAnalyticsService';
import { FirebasePerformanceService } from '@/analytics/services/FirebasePerformanceService';
import { NetInfoService } from '@/core/device/NetInfoService';
import { requestReceiveNotifications } from '@/core/device/permissions';
import { SentryService } from '@/core/reporting/SentryService';
import { OMSToggleService } from '@/core/toggles/OMSToggleService';
import { UrbanAirshipService } from '@/features/support/notification/UrbanAirshipService';

import { firstScreen } from './firstScreen';
import { prepareTheme } from './prepareTheme';

/** Remote config can turn it off. */
async function startReporting() {
  await prepareTheme();
  await FirebasePerformanceService.init();
  SentryService.init();
}

/** Steps are independent: a failure in one doesn't stop the others. */
function startServices() {
  const steps: readonly (() => unknown)[] = [
    () => NetInfoService.connectionListen(),
    startReporting,
    () => AnalyticsService.initializeListener(UrbanAirshipService.onSetUrbanAirshipCustomAttributes),
    OMSToggleService.init,
    () => firstScreen.then(requestReceiveNotifications),
    () => firstScreen.then(AdobeAnalyticsService.init),
  ];
  for (const step of steps) {
    Promise.resolve()
      .then(step)
      .catch((error: unknown) => SentryService.captureException(error));
  }
}

/** Starts what the app needs from the phone and its vendors, once. */
export function AppStartupEffects() {
  useEffect(startServices, []);
  return null;
}
