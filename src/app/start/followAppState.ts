import { AppState } from 'react-native';

import { AdobeAnalyticsService } from '@/analytics/services/AdobeAnalyticsService';
import { persistor } from '@/app/store/appStore';
import { ZOVAppStateEnum } from '@/core/enums/ZOVAppStateEnum';
import { sendWaitingEvents } from '@/platform/vendors/sendToVendor';

/** For as long as the app runs. */
export const followAppState = () =>
  AppState.addEventListener('change', (state) => {
    if (state === ZOVAppStateEnum.ACTIVE) AdobeAnalyticsService.startLifecycle();
    if (state === ZOVAppStateEnum.BACKGROUND) {
      AdobeAnalyticsService.pauseLifecycle();
      // The system may end the app from here on.
      void persistor.flush();
      void sendWaitingEvents();
    }
  });
