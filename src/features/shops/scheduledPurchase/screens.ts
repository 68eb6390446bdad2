/*
 * Delays loading each screen of the feature until it is needed. Each loader imports a module
 * dynamically and picks the named component from it; a static import elsewhere would load that
 * module early again.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ExplanationScreen = lazyScreen(
  async () => (await import('./screens/ExplanationScreen')).ExplanationScreen,
);
export const FormScreenConnected = lazyScreen(
  async () => (await import('./screens/FormScreenConnected')).FormScreenConnected,
);
export const NameScreenConnected = lazyScreen(
  async () => (await import('./screens/NameScreenConnected')).NameScreenConnected,
);
/**
 * Also used inside the first step of the form, so loading the form brings this module along.
 */
export const ScheduledPurchaseProductListScreenConnected = lazyScreen(
  async () =>
    (await import('./components/ScheduledPurchaseProductListScreenConnected'))
      .ScheduledPurchaseProductListScreenConnected,
);
export const ScheduledPurchaseWebViewScreen = lazyScreen(
  async () => (await import('./screens/ScheduledPurchaseWebViewScreen')).ScheduledPurchaseWebViewScreen,
);
export const SearchOptionsScreen = lazyScreen(
  async () => (await import('./screens/SearchOptionsScreen')).SearchOptionsScreen,
);
export const SubscriptionSearchScreen = lazyScreen(
  async () => (await import('./screens/SubscriptionSearchScreen')).SubscriptionSearchScreen,
);
