/*
 * Wraps the prize screens in loaders with dynamic imports, so that importing this module does not
 * evaluate the screens themselves. Each loader picks a named export, because the screen modules
 * have no default one.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const MyPrizesScreenConnected = lazyScreen(
  async () => (await import('./screens/MyPrizesScreenConnected')).MyPrizesScreenConnected,
);
export const MyPrizesTutorialScreenConnected = lazyScreen(
  async () => (await import('./screens/MyPrizesTutorialScreenConnected')).MyPrizesTutorialScreenConnected,
);
export const MyPrizesEarnScreen = lazyScreen(
  async () => (await import('./screens/MyPrizesEarnScreen')).MyPrizesEarnScreen,
);
export const OrbyPartnersScreen = lazyScreen(
  async () => (await import('./screens/OrbyPartnersScreen')).OrbyPartnersScreen,
);
export const PrizeRegulationWebViewScreen = lazyScreen(
  async () => (await import('./screens/PrizeRegulationWebViewScreen')).PrizeRegulationWebViewScreen,
);
