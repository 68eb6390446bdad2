import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useDeferredValue, useEffect, useRef } from 'react';

import { ZOVBackToTopList } from '@/components/lists/ZOVBackToTopList';
import { LocationNotice } from '@/components/notices/LocationNotice';
import type { ScreenProps } from '@/components/screen/withBaseScreen';
import { continueWithDeepLink } from '@/core/links/actions';
import { popToTop } from '@/core/navigation/navigate';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { OMSToggleService } from '@/core/toggles/OMSToggleService';
import { selectPriceRegionCode } from '@/features/checkout/cart/showCase/selectors';
import { ZOVStoreHeaderSubtitleDelivery } from '@/features/checkout/deliveryOptions/components/ZOVStoreHeaderSubtitleDelivery';

import { type CmsDepartment, fetchPage } from '../../cms/actions';
import { useHomeReport } from '../../screens/useHomeReport';
import { useOnPageEnd } from '../../screens/useOnPageEnd';
import { PageSkeleton, ZOVOrchestrator } from '../ZOVOrchestrator';

/** Loads the page at each visit, and when the prices come to be those of another region. */
function usePage() {
  const dispatch = useAppDispatch();
  const region = useAppSelector(selectPriceRegionCode);
  const lastRegion = useRef(region);
  useFocusEffect(useCallback(() => void dispatch(fetchPage()), [dispatch]));
  useEffect(() => {
    if (!OMSToggleService.isActive() || region === lastRegion.current) return;
    lastRegion.current = region;
    dispatch(fetchPage());
  }, [dispatch, region]);
}

interface Props extends Pick<ScreenProps, 'sendToAnalytics'> {
  readonly ecomType: CmsDepartment;
  /** Reported beside those of the page. */
  readonly banners: readonly object[];
  /** What the page only names, by the kind of block. */
  readonly blocks: Readonly<Record<string, ReactNode>>;
  /** The customer has come to the end of the page. */
  readonly onEnd: () => void;
}

/** A store's home that is laid out by the page which the back-end sends. */
export function ContentHome({ ecomType, banners, blocks, onEnd, sendToAnalytics }: Props) {
  const dispatch = useAppDispatch();
  const page = useAppSelector(({ cms }) => cms[ecomType].page);
  const paging = useOnPageEnd(onEnd);
  // The screen is seen before its many blocks are made; by then it is also known whether the page is still to come.
  const isSeen = useDeferredValue(true, false);
  usePage();
  useHomeReport(sendToAnalytics, ecomType, page, banners);
  // A link that needed the shop to be open goes on.
  useEffect(() => void dispatch(continueWithDeepLink()), [dispatch]);

  return (
    <ZOVBackToTopList {...paging} showsVerticalScrollIndicator={false} scrollEventThrottle={200}>
      <ZOVStoreHeaderSubtitleDelivery onPress={popToTop} />
      <LocationNotice />
      {isSeen ? <ZOVOrchestrator screenData={page} externalBlocks={blocks} /> : <PageSkeleton />}
    </ZOVBackToTopList>
  );
}
