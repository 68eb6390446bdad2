import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';

import { BannerAnalytics } from '@/analytics/events/BannerAnalytics';
import { mountBannerImpression } from '@/analytics/mappers/banners';
import { useChange } from '@/components/hooks/useChange';
import type { ScreenProps } from '@/components/screen/withBaseScreen';
import { useAppSelector } from '@/core/state';
import { getErpCode } from '@/utils/delivery';

import type { CmsDepartment } from '../cms/actions';
import type { CmsPage } from '../cms/CmsPage';
import { selectFinishedPageLoads } from '../cms/selectors';

/** Reports the home and its banners when its page has loaded: in the grocery store each time, in the wine store once. */
export function useHomeReport(
  sendToAnalytics: ScreenProps['sendToAnalytics'],
  ecomType: CmsDepartment,
  page: CmsPage,
  bannersList: readonly object[],
) {
  const storeId = useAppSelector(getErpCode);
  // The home of the other shop may be mounted in its tab.
  const isFocused = useIsFocused();
  const hasReported = useRef(false);

  useChange(useAppSelector(selectFinishedPageLoads), () => {
    if (!isFocused) return;
    const banners = mountBannerImpression(page.structure?.content ?? []);
    if (ecomType === 'adega') {
      if (!hasReported.current) sendToAnalytics({ storeId, bannersList, bannersImpression: banners });
      hasReported.current = true;
      return;
    }
    BannerAnalytics.bannerImpression({ banners, isFidelity: undefined });
    sendToAnalytics({ storeId, bannersList });
  });
}
