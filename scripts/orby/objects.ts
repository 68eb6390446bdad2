import { firebaseAnalytics } from '@/platform/firebase/firebaseAnalytics';
import { currentPosition, type Position } from '@/platform/location/currentPosition';
import { remoteConfig } from '@/platform/remoteConfig/remoteConfig';
import { storeReview } from '@/platform/storeReview/storeReview';

import { Recaptcha } from './Recaptcha';

/** The vendors' objects that this app passes to the programme, which works without the others. */
export const objects = {
  analytics: firebaseAnalytics,
  Geolocation: {
    getCurrentPosition(
      take: (position: Position) => void,
      fail: (error: unknown) => void,
      options: { timeout: number },
    ) {
      currentPosition({ enableHighAccuracy: false, maximumAge: 0, ...options }).then(take, fail);
    },
  },
  Rate: {
    rate(_: object, onDone: (hasSucceeded: boolean) => void) {
      storeReview.ask().then(
        () => onDone(true),
        () => onDone(false),
      );
    },
  },
  remoteConfig: {
    setDefaults: remoteConfig.setDefaults,
    fetch: (seconds: number) => remoteConfig.setSettings({ minimumFetchIntervalMillis: seconds * 1000 }),
    activate: remoteConfig.fetchAndActivate,
    getValue: (name: string) => ({ asString: () => remoteConfig.getString(name) }),
  },
  Recaptcha,
};
