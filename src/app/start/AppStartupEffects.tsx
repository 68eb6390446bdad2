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

/** Waits for the theme, since remote config can disable reporting. */
async function startReporting() {
  await prepareTheme();
  await FirebasePerformanceService.init();
  SentryService.init();
}

/** The steps are independent: a failure in one doesn't stop the others. */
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

/** Starts the services of the device and of vendors, once. */
export function AppStartupEffects() {
  useEffect(startServices, []);
  return null;
}
