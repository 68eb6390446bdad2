import { useCallback } from 'react';

import settings from '#settings';

import { createProvider } from '../providers/createProvider';
import { useParams } from '../providers/ParamsProvider';
import { partnerStorage } from '../services/partnerStorage';

/** Rating SDK, passed by the standalone app only. */
interface RatingService {
  rate(options: object, onDone: (hasSucceeded: boolean) => void): void;
}

const KEY = '@evaluationStore';

/** Asks for a store rating of the standalone app, once per installation. */
export const [StoreRateProvider, useStoreRate] = createProvider(() => {
  const { Rate, AndroidMarket } = useParams() as {
    Rate?: RatingService;
    AndroidMarket?: { readonly Google: unknown };
  };

  const rateInApp = useCallback(async () => {
    try {
      if (!Rate || (await partnerStorage.get(KEY)) !== null) return;
      const options = {
        AppleAppID: settings.ORBY_APPLE_ID,
        GooglePackageName: settings.ORBY_ANDROID_PACKAGE,
        preferredAndroidMarket: AndroidMarket?.Google,
        preferInApp: true,
        openAppStoreIfInAppFails: false,
      };
      Rate.rate(options, () => {});
      await partnerStorage.set(KEY, 'true');
    } catch {
      // A failed rating request must not disturb a successful exchange.
    }
  }, [Rate, AndroidMarket]);

  return { rateInApp };
});
