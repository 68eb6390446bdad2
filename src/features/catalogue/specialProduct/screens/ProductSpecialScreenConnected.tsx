/*
 * Connects the specials screen to the store, analytics and the cart, once for each shop. Both
 * exports render the same component and differ only in their top bar.
 */
import { useEffect } from 'react';

import type { TopBarParams } from '@/components/screen/ScreenParams';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { adegaTopBar, storeTopBar } from '@/components/shop/storeTopBar';
import { getErpCode } from '@/core/models/delivery';
import type { FromShowcase } from '@/core/navigation/shopParams';
import { useAppSelector } from '@/core/state';
import { withCart } from '@/features/checkout/cart/sheet/withCart';

import { ProductSpecialScreen } from '../components/ProductSpecialScreen';

function SpecialScreen({ route, sendToAnalytics }: ScreenProps<FromShowcase>) {
  const storeId = useAppSelector(getErpCode);
  const bannerName = useAppSelector((state) => state.specialProduct.bannerName);
  useEffect(() => {
    // The showcase data is spread last, so its values win over `storeId` and `bannerName` when
    // keys collide.
    sendToAnalytics({ storeId, bannerName, ...route.params?.analyticsShowcaseData });
    // Reported once, with the showcase that opened the screen.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);
  return <ProductSpecialScreen onTermChange={(category) => sendToAnalytics({ analyticParams: { category } })} />;
}

/**
 * Has to be called outside rendering, as below: each call makes a new component type, which React
 * would mount afresh.
 */
const createScreen = (topBar: TopBarParams) =>
  withCart(withBaseScreen<FromShowcase>(SpecialScreen, { shouldRenderAbsoluteNoLocationStripe: false, topBar }));

/** Specials of the grocery store. */
export const ProductSpecialScreenConnected = createScreen(storeTopBar);

/** Specials of the wine store. */
export const AdegaProductSpecialScreenConnected = createScreen(adegaTopBar);
