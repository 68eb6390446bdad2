import { lazyScreen } from '@/components/screen/lazyScreen';

// Not lazy, since every start shows it first.
export { LoadingScreenConnected } from './LoadingScreenConnected';

export const AppUnderMaintenanceScreen = lazyScreen(
  async () => (await import('./AppUnderMaintenanceScreen')).AppUnderMaintenanceScreen,
);
