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
} from '../screens';

interface LazyScreen {
  readonly preload: () => Promise<unknown>;
}

const { SCREEN } = ECOM_STACK;

/** Where customers mostly go from a screen. */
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

/** One at a time, so that a press meanwhile never waits for more than one of them. */
function fetchWhenIdle([first, ...others]: readonly LazyScreen[]) {
  if (!first || !('requestIdleCallback' in globalThis)) return;
  requestIdleCallback(() => {
    // What failed is fetched again when the screen opens.
    first.preload().then(
      () => fetchWhenIdle(others),
      () => {},
    );
  });
}

/** Fetches the code of the screens that follow, while the customer still looks at this one. */
export const fetchNextScreens = (route: string) => fetchWhenIdle(nextScreens[route] ?? []);
