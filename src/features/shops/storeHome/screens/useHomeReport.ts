import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useStore } from 'react-redux';

import { BannerAnalytics } from '@/analytics/events/BannerAnalytics';
import { mountBannerImpression } from '@/analytics/mappers/banners';
import { useChange } from '@/components/hooks/useChange';
import type { ScreenProps } from '@/components/screen/withBaseScreen';
import { getErpCode } from '@/core/models/delivery';
import { type RootState, useAppSelector } from '@/core/state';

import { selectShopBanners } from '../../shopBanners/selectors';
import type { CmsDepartment } from '../cms/actions';
import type { CmsPage } from '../cms/CmsPage';
import { selectFinishedPageLoads } from '../cms/selectors';

/** Reports the home and its banners when its page has loaded: in the grocery store each time, in the wine store once. */
export function useHomeReport(sendToAnalytics: ScreenProps['sendToAnalytics'], ecomType: CmsDepartment, page: CmsPage) {
  const { getState } = useStore<RootState>();
  const storeId = useAppSelector(getErpCode);
  const navigation = useNavigation();
  const hasReported = useRef(false);

  useChange(useAppSelector(selectFinishedPageLoads), () => {
    // The home of the other shop may be mounted in its tab.
    if (!navigation.isFocused()) return;
    const banners = mountBannerImpression(page.structure?.content ?? []);
    const { banner, highlightBanners } = selectShopBanners(getState());
    if (ecomType === 'adega') {
      if (!hasReported.current) {
        sendToAnalytics({ storeId, bannersList: highlightBanners, bannersImpression: banners });
      }
      hasReported.current = true;
      return;
    }
    BannerAnalytics.bannerImpression({ banners, isFidelity: undefined });
    sendToAnalytics({ storeId, bannersList: banner });
  });
}
