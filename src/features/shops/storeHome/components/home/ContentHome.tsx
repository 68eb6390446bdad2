import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';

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
import { selectFinishedPageLoads } from '../../cms/selectors';
import { useHomeReport } from '../../screens/useHomeReport';
import { useOnPageEnd } from '../../screens/useOnPageEnd';
import { PageSkeleton, ZOVOrchestrator } from '../ZOVOrchestrator';

/** Loads the page each time the screen gets the focus, and when the price region changes. */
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
  /** Blocks that the screen renders itself, by kind. */
  readonly blocks: Readonly<Record<string, ReactNode>>;
  /** Called when the customer reaches the end of the page. */
  readonly onEnd: () => void;
}

/** Home of a shop with a layout from the back-end. */
export function ContentHome({ ecomType, blocks, onEnd, sendToAnalytics }: Props) {
  const dispatch = useAppDispatch();
  const page = useAppSelector(({ cms }) => cms[ecomType].page);
  const paging = useOnPageEnd(onEnd);
  // Each visit loads the page, if only from the cache. Its many blocks are rendered afterwards, when the screen is seen.
  const finishedLoads = useAppSelector(selectFinishedPageLoads);
  const [earlierLoads] = useState(finishedLoads);
  usePage();
  useHomeReport(sendToAnalytics, ecomType, page);
  // Continues a deep link that waited for the shop to open.
  useEffect(() => void dispatch(continueWithDeepLink()), [dispatch]);

  return (
    <ZOVBackToTopList {...paging} showsVerticalScrollIndicator={false} scrollEventThrottle={200}>
      <ZOVStoreHeaderSubtitleDelivery onPress={popToTop} />
      <LocationNotice />
      {finishedLoads > earlierLoads ? <ZOVOrchestrator screenData={page} externalBlocks={blocks} /> : <PageSkeleton />}
    </ZOVBackToTopList>
  );
}
