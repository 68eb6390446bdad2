/*
 * Lays out the home of a store as one scrolling list: delivery line, sliding banners, shortcuts,
 * one large banner and then the products passed in as children. The hooks run first and gather
 * what the sections need: banners from the state, configurations for the buttons and a press
 * handler for both kinds of banner. Mounting the home also dispatches the continuation of a
 * waiting deep link. The live cart and the opening overlay are siblings of the list, so they don't
 * scroll with it.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';

import { ZOVBackToTopList } from '@/components/lists/ZOVBackToTopList';
import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { continueWithDeepLink } from '@/core/links/actions';
import { popToTop } from '@/core/navigation/navigate';
import { paletteOf } from '@/core/shop/DEPARTMENT_PALETTES';
import type { ShortcutConfig } from '@/core/shop/shortcut';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { OpeningListOverlay } from '@/features/catalogue/products/list/OpeningListOverlay';
import { LiveCart } from '@/features/checkout/cart/live/LiveCart';
import { ZOVStoreHeaderSubtitleDelivery } from '@/features/checkout/deliveryOptions/components/ZOVStoreHeaderSubtitleDelivery';
import { selectShopBanners } from '@/features/shops/shopBanners/selectors';
import { ActionButtonSection } from '@/features/shops/shortcuts/ActionButtonSection';
import { usePendingRepurchase } from '@/features/shops/storeHome/usePendingRepurchase';
import { styleText } from '@/theme/createStyles';

import { useDepartamentOfferButton } from '../useDepartamentOfferButton';
import { useDepartmentBannerPress } from '../useDepartmentBannerPress';
import { useDepartmentOrderButton } from '../useDepartmentOrderButton';
import { BannersSection } from './BannersSection';
import { SuperBannerSection } from './SuperBannerSection';

interface Props {
  readonly ecomType: ZOVEcomTypeEnum;
  /** Shown between the shortcuts to offers and orders. */
  readonly shortcuts: readonly ShortcutConfig[];
  /** Products of the shop. */
  readonly children: ReactNode;
}

/** Home of the same-hour and the meal-kit store. */
export function DepartmentHome({ ecomType, shortcuts, children }: Props) {
  const dispatch = useAppDispatch();
  // Only the first of the large banners is drawn. With an empty array, index 0 gives undefined,
  // which SuperBannerSection accepts and renders as nothing.
  const { slideBanners, superBanners } = useAppSelector(selectShopBanners);
  // The focus decides when offers load, so a home that is mounted in a tab without focus requests
  // none yet.
  const { offerButtonConfigs } = useDepartamentOfferButton(useIsFocused());
  const { orderButtonConfigs } = useDepartmentOrderButton();
  const pressBanner = useDepartmentBannerPress();
  usePendingRepurchase(ecomType);
  // Continues a deep link that waited for the shop to open.
  useEffect(() => void dispatch(continueWithDeepLink()), [dispatch]);
  // Resolved to a plain value once, because the same color fills the back-to-top button and tints
  // the text of the delivery line.
  const color = styleText(paletteOf(ecomType).primaryColor);

  return (
    <>
      <LiveCart />
      <ZOVBackToTopList
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={200}
        styleProps={{ goTopButton: { backgroundColor: color } }}
      >
        <ZOVStoreHeaderSubtitleDelivery onPress={popToTop} styleProps={{ textButton: { color } }} />
        <BannersSection banners={slideBanners} onPressBanner={pressBanner} resizeMode="cover" />
        <ActionButtonSection buttons={[...offerButtonConfigs, ...shortcuts, ...orderButtonConfigs]} />
        <SuperBannerSection banner={superBanners[0]} onPressBanner={pressBanner} />
        {children}
      </ZOVBackToTopList>
      <OpeningListOverlay />
    </>
  );
}
