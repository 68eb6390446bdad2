/*
 * Builds the bought products' screens of the grocery store and the wine store from one component,
 * with only the top bar differing. That component reports the visit, brings up the cart's footer
 * and picks the icon of the running shop, then leaves the drawing to `AlreadyBoughtScreen`.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import type { TopBarParams } from '@/components/screen/ScreenParams';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { adegaTopBar, storeTopBar } from '@/components/shop/storeTopBar';
import { ZOVAnalyticsShowcaseNameTypeEnum } from '@/core/enums/ZOVAnalyticsShowcaseNameTypeEnum';
import { getErpCode } from '@/core/models/delivery';
import { departmentPropsOf } from '@/core/shop/DEPARTMENT_PROPS';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { shortcutShowcase } from '@/core/shop/shortcut';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { toggleCartFooter } from '@/features/checkout/cart/actions';
import { selectIsCartShown } from '@/features/checkout/cart/selectors';
import { withCart } from '@/features/checkout/cart/sheet/withCart';

import { AlreadyBoughtScreen } from '../components/AlreadyBoughtScreen';
import { selectBought } from '../selectors';

const showcase = shortcutShowcase(ZOVAnalyticsShowcaseNameTypeEnum.HORIZONTAL_MENU_BOUGHT_NAME);

function BoughtScreen({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(getErpCode);
  const { noBoughtIconName } = departmentPropsOf(useAppSelector(selectCurrentRunning));
  const isFocused = useIsFocused();
  // Reduced to a boolean, so the effect below doesn't run again when one filled list replaces
  // another.
  const hasProducts = useAppSelector(selectBought).boughtProducts.length > 0;
  const isCartShown = useAppSelector(selectIsCartShown);

  useEffect(() => {
    sendToAnalytics({ storeId, ...showcase });
    // Reported once per visit, with the store selected on mount.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);
  // Shows the footer once the screen has focus and products, and skips the dispatch if the cart is
  // shown already. If the cart gets hidden while both still hold, the effect runs again and brings
  // it back.
  useEffect(() => {
    if (isFocused && hasProducts && !isCartShown) dispatch(toggleCartFooter(true));
  }, [dispatch, isFocused, hasProducts, isCartShown]);

  return <AlreadyBoughtScreen noBoughtIconName={noBoughtIconName} />;
}

/**
 * The cart is the outer wrapper, so it lies over the base screen with its top bar. This runs once
 * per store when the module loads: a component created during a render would be a new type each
 * time and lose its state.
 */
const createScreen = (topBar: TopBarParams) =>
  withCart(withBaseScreen(BoughtScreen, { shouldRenderAbsoluteNoLocationStripe: false, topBar }));

/** In the grocery store. */
export const AlreadyBoughtScreenConnected = createScreen(storeTopBar);

/** In the wine store. */
export const AdegaAlreadyBoughtScreenConnected = createScreen(adegaTopBar);
