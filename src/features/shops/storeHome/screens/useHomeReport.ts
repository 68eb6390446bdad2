import { useEffect, useRef } from 'react';

import { BannerAnalytics } from '@/analytics/events/BannerAnalytics';
import { mountBannerImpression } from '@/analytics/mappers/banners';
import type { ScreenProps } from '@/components/screen/withBaseScreen';
import { useAppSelector } from '@/core/state';
import { getErpCode } from '@/utils/delivery';

import type { CmsDepartment } from '../cms/actions';
import type { CmsPage } from '../cms/CmsPage';
import { selectIsLoadingPage } from '../cms/selectors';

/** Reports a home and its banners each time its page has loaded. */
export function useHomeReport(
  sendToAnalytics: ScreenProps['sendToAnalytics'],
  ecomType: CmsDepartment,
  page: CmsPage,
  bannersList: readonly object[],
) {
  const storeId = useAppSelector(getErpCode);
  const isLoading = useAppSelector(selectIsLoadingPage);
  const isFirstRun = useRef(true);

  useEffect(() => {
    // The page in the initial state was never shown.
    const isFirst = isFirstRun.current;
    isFirstRun.current = false;
    if (isFirst || isLoading) return;
    const banners = mountBannerImpression(page.structure?.content ?? []);
    // The wine store reports its banners with the opening of the screen.
    if (ecomType === 'adega') {
      sendToAnalytics({ storeId, bannersList, bannersImpression: banners });
      return;
    }
    BannerAnalytics.bannerImpression({ banners, isFidelity: undefined });
    sendToAnalytics({ storeId, bannersList });
  }, [bannersList, storeId, isLoading, ecomType, page, sendToAnalytics]);
}
