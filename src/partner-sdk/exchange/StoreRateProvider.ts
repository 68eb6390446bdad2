import { useCallback } from 'react';

import settings from '#settings';

import { createProvider } from '../providers/createProvider';
import { useParams } from '../providers/ParamsProvider';
import { partnerStorage } from '../services/partnerStorage';

/** The rating service that the programme's own app hands in. */
interface RatingService {
  rate(options: object, onDone: (hasSucceeded: boolean) => void): void;
}

const KEY = '@evaluationStore';

/** Asks the member to rate the programme's own app: once in its life, whatever comes of it. */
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
      // Whoever has just exchanged points needs no word about this.
    }
  }, [Rate, AndroidMarket]);

  return { rateInApp };
});
