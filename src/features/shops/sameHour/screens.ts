import { lazyScreen } from '@/components/screen/lazyScreen';

export const SameHourHomeScreenConnected = lazyScreen(
  async () => (await import('./screens/SameHourHomeScreenConnected')).SameHourHomeScreenConnected,
);
