import { useEffect } from 'react';

import { AppsFlyerService } from '@/analytics/services/AppsFlyerService';
import { useAppDispatch } from '@/core/state';
import { redirectDeepLink } from '@/features/dynamicLink/actions';

/** Opens the links by which campaigns bring customers to the app. */
export function ZOVAppsFlyer() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const ends = [
      AppsFlyerService.onInstallConversionData(),
      AppsFlyerService.onAppOpenAttribution(({ data }) => {
        if (data.af_dp) dispatch(redirectDeepLink(data));
      }),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [dispatch]);

  return null;
}
