/*
 * Wraps the two savings screens so that each is imported separately from this module.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const MyEconomyScreenConnected = lazyScreen(
  async () => (await import('./screens/MyEconomyScreenConnected')).MyEconomyScreenConnected,
);
export const ConsumptionDetailScreenConnected = lazyScreen(
  async () => (await import('./screens/ConsumptionDetailScreenConnected')).ConsumptionDetailScreenConnected,
);
