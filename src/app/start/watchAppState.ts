import { AppState } from 'react-native';

import { AdobeAnalyticsService } from '@/analytics/services/AdobeAnalyticsService';
import { persistor } from '@/app/store/appStore';
import { ZOVAppStateEnum } from '@/core/enums/ZOVAppStateEnum';
import { AUTH, mustReloadWindow } from '@/core/http/token';
import { storedName } from '@/core/storage/deviceStorage';
import { restartAfterChangeElsewhere } from '@/platform/storage/otherWindows';
import { flushEvents } from '@/platform/vendors/sendToVendor';

/** Follows the app's state for its whole run. */
export function watchAppState() {
  AppState.addEventListener('change', (state) => {
    if (state === ZOVAppStateEnum.ACTIVE) AdobeAnalyticsService.startLifecycle();
    if (state === ZOVAppStateEnum.BACKGROUND) {
      AdobeAnalyticsService.pauseLifecycle();
      // The system may end the app at any time from here on.
      void persistor.flush();
      void flushEvents();
    }
  });
  // Another customer signed in in another browser tab: reloads, or this tab's requests would be sent in their name.
  restartAfterChangeElsewhere(storedName(AUTH), mustReloadWindow);
}
