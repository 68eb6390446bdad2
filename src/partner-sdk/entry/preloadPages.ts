import { preloadWhenIdle } from '@/platform/lazy/preloadWhenIdle';

import type { RouteName } from '../navigation/routeNames';
import { pages } from './areas';

/** Pages that the host opens the programme with, and the one that looks the member up before. */
export const preloadFirstPages = () =>
  Promise.all([pages.Greeting, pages.Home, pages.MyExchanges].map((page) => page.preload()));

const afterHome: readonly RouteName[] = ['Catalog', 'Explore', 'ProductDetail', 'Bag', 'Extract', 'P2PPresentation'];

/** Pages that members mostly open next, by route. */
const nextPages: Partial<Record<RouteName, readonly RouteName[]>> = {
  Home: afterHome,
  // The home's tab in the standalone app.
  HomePage: afterHome,
  Catalog: ['ProductDetail', 'Bag'],
  Explore: ['Catalog', 'ProductDetail'],
  ProductDetail: ['Bag', 'ExchangeMultiItems'],
  Bag: ['ExchangeMultiItems', 'SuccessExchangeMultiItems'],
  MyExchanges: ['VoucherDetail'],
  P2PPresentation: ['P2PContact', 'P2POrbyPoints', 'P2PSummary', 'P2PSuccess'],
  ZovoZiveWelcome: ['ZovoZiveHome'],
  ZovoZiveHome: ['ZovoZiveConversion', 'ZovoZiveConversionSucess'],
};

/** Loads the code of the pages that members mostly open next. */
export const preloadNextPages = (route: string) =>
  void preloadWhenIdle((nextPages[route as RouteName] ?? []).map((name) => pages[name]));
