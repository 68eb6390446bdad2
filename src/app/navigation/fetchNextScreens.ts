import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { TAB } from '@/core/navigation/rootRoutes';

import {
  GuidedPurchaseFidelityScreenConnected,
  ProductSearchResultScreen,
  ProductSearchScreenConnected,
  ProductsListScreenConnected,
  StoreDeliveryScreenConnected,
  StoreHomeScreenConnected,
  StoreMyOrdersScreenConnected,
  StoreOrderSummaryScreenConnected,
  StoreOrderTrackingScreenConnected,
  StorePaymentMethodSelectionScreenConnected,
  StorePaymentSummaryScreen,
  StoreProductDetailScreenConnected,
  StoreScheduleScreenConnected,
  ZOVMenuScreen,
} from '../lazyScreens';

interface LazyScreen {
  readonly preload: () => Promise<unknown>;
}

const { SCREEN } = ECOM_STACK;

/** The screens that customers mostly open next, by route. */
const nextScreens: Readonly<Record<string, readonly LazyScreen[]>> = {
  [FIDELITY_STACK.SCREEN.HOME]: [
    GuidedPurchaseFidelityScreenConnected,
    StoreDeliveryScreenConnected,
    StoreMyOrdersScreenConnected,
    ZOVMenuScreen,
  ],
  [TAB.TAB_MY_ORDERS]: [StoreOrderTrackingScreenConnected],
  [SCREEN.DELIVERY]: [StoreHomeScreenConnected],
  [SCREEN.HOME]: [ProductsListScreenConnected, StoreProductDetailScreenConnected, ProductSearchScreenConnected],
  [SCREEN.SEARCH]: [ProductSearchResultScreen],
  [SCREEN.PRODUCT_DETAIL]: [StoreScheduleScreenConnected, StorePaymentMethodSelectionScreenConnected],
  [SCREEN.PAYMENT_METHOD_SELECTION]: [StorePaymentSummaryScreen, StoreOrderSummaryScreenConnected],
};

/** Loads them one at a time, so that a press waits for one download at most. */
function fetchWhenIdle([first, ...others]: readonly LazyScreen[]) {
  if (!first || !('requestIdleCallback' in globalThis)) return;
  requestIdleCallback(() => {
    // A failed download is repeated when the screen opens.
    first.preload().then(
      () => fetchWhenIdle(others),
      () => {},
    );
  });
}

/** Prefetches the code of the screens that customers mostly open next. */
export const fetchNextScreens = (route: string) => fetchWhenIdle(nextScreens[route] ?? []);
