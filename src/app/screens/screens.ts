import { lazyScreen } from '@/components/screen/lazyScreen';

// Every start begins with it.
export { LoadingScreenConnected } from './LoadingScreenConnected';

export const AppUnderMaintenanceScreen = lazyScreen(
  async () => (await import('./AppUnderMaintenanceScreen')).AppUnderMaintenanceScreen,
);
