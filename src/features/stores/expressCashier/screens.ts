/*
 * Wraps the express cashier's screens in lazyScreen, each with a function that runs a dynamic
 * import. Importing this module therefore doesn't load the screens' own modules at once, and
 * lazyScreen decides when an import runs. Each function picks a named export out of the loaded
 * module, so renaming a screen's export means changing its entry here too.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ExpressCashierSelectStoreScreenConnected = lazyScreen(
  async () =>
    (await import('./screens/ExpressCashierSelectStoreScreenConnected')).ExpressCashierSelectStoreScreenConnected,
);
export const ExpressCashierSelectTimeScreenConnected = lazyScreen(
  async () =>
    (await import('./screens/ExpressCashierSelectTimeScreenConnected')).ExpressCashierSelectTimeScreenConnected,
);
export const ExpressCashierTimeWaitingScreenConnected = lazyScreen(
  async () =>
    (await import('./screens/ExpressCashierTimeWaitingScreenConnected')).ExpressCashierTimeWaitingScreenConnected,
);
export const ExpressCashierYourTurnScreenConnected = lazyScreen(
  async () => (await import('./screens/ExpressCashierYourTurnScreenConnected')).ExpressCashierYourTurnScreenConnected,
);
export const ExpressCashierServiceCompletedScreenConnected = lazyScreen(
  async () =>
    (await import('./screens/ExpressCashierServiceCompletedScreenConnected'))
      .ExpressCashierServiceCompletedScreenConnected,
);
export const ExpressCashierServiceRateScreenConnected = lazyScreen(
  async () =>
    (await import('./screens/ExpressCashierServiceRateScreenConnected')).ExpressCashierServiceRateScreenConnected,
);
export const ExpressCashierStoresListScreenConnected = lazyScreen(
  async () =>
    (await import('./screens/ExpressCashierStoresListScreenConnected')).ExpressCashierStoresListScreenConnected,
);
