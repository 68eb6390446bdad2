import { AppState } from 'react-native';

import { AdobeAnalyticsService } from '@/analytics/services/AdobeAnalyticsService';
import { persistor } from '@/app/store/appStore';
import { ZOVAppStateEnum } from '@/core/enums/ZOVAppStateEnum';
import { AUTH, mustReloadWindow } from '@/core/http/token';
import { storedName } from '@/core/storage/deviceStorage';
import { restartAfterChangeElsewhere } from '@/platform/storage/otherWindows';
import { flushEvents } from '@/platform/vendors/sendToVendor';

/** For as long as the app runs. */
export function watchAppState() {
  AppState.addEventListener('change', (state) => {
    if (state === ZOVAppStateEnum.ACTIVE) AdobeAnalyticsService.startLifecycle();
    if (state === ZOVAppStateEnum.BACKGROUND) {
      AdobeAnalyticsService.pauseLifecycle();
      // The system may end the app from here on.
      void persistor.flush();
      void flushEvents();
    }
  });
  // What one customer has open must not be sent in the name of the next who signs in beside it.
  restartAfterChangeElsewhere(storedName(AUTH), mustReloadWindow);
}
