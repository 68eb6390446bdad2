/*
 * Keeps two AppsFlyer subscriptions while mounted and passes campaign links on to the store as
 * redirectDeepLink.
 */
import { useEffect } from 'react';

import { AppsFlyerService } from '@/analytics/services/AppsFlyerService';
import { redirectDeepLink } from '@/core/links/actions';
import { useAppDispatch } from '@/core/state';

/** Opens the deep links of campaigns. */
export function ZOVAppsFlyer() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const ends = [
      AppsFlyerService.onInstallConversionData(),
      AppsFlyerService.onAppOpenAttribution(({ data }) => {
        // An attribution without af_dp opens nothing. The whole record is dispatched, not just the
        // link.
        if (data.af_dp) dispatch(redirectDeepLink(data));
      }),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [dispatch]);

  return null;
}
