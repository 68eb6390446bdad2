/*
 * Turns a banner's url and flags into a single navigation and, if the caller names its origin, a
 * click event. The flags are tested in a fixed order, external before internal before the credit
 * card journey, with the web view as fallback. A banner without a url does nothing and is not
 * counted.
 */
import { useCallback } from 'react';

import { BannerAnalytics } from '@/analytics/events/BannerAnalytics';
import { redirectDeepLink } from '@/core/links/actions';
import { pushToBrowser, pushToWebView } from '@/core/navigation/openPage';
import { useAppDispatch } from '@/core/state';
import { checkFlowUserToFastMenu } from '@/features/creditCard/offer/actions';
import { callOnce } from '@/utils/callOnce';

/**
 * Time in which callOnce ignores further presses: after one at 0 ms, another at 1000 ms is
 * dropped.
 */
const PAUSE_MS = 3000;

export interface PressedBanner {
  readonly url?: string | null;
  readonly description?: string;
  readonly type?: string | null;
  readonly isExternalRedirect?: boolean;
  readonly isInternalNavigation?: boolean;
  /**
   * This journey needs a url as well, although the action it dispatches does not carry it.
   */
  readonly isNurJourney?: boolean;
}

/**
 * Returns the press handler of a banner, which opens its target in the browser, as a deep link, in the credit card's
 * area or in a web view.
 */
export function useBannerPress() {
  const dispatch = useAppDispatch();

  return useCallback(
    (banner: PressedBanner | null | undefined, appOrigin?: string) => {
      const { url, description = '', type, isExternalRedirect, isInternalNavigation, isNurJourney } = banner ?? {};
      if (!url) return;
      if (appOrigin) BannerAnalytics.bannerClick({ appOrigin, bannerName: description, type });
      if (isExternalRedirect) void pushToBrowser(url);
      else if (isInternalNavigation) callOnce(() => dispatch(redirectDeepLink(url)), PAUSE_MS);
      else if (isNurJourney) callOnce(() => dispatch(checkFlowUserToFastMenu()), PAUSE_MS);
      else pushToWebView(url, description);
    },
    [dispatch],
  );
}
