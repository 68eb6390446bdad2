import { lazyScreen } from '@/components/screen/lazyScreen';

// Not lazy: every start opens it first.
export { LoadingScreenConnected } from './LoadingScreenConnected';

export const AppUnderMaintenanceScreen = lazyScreen(
  async () => (await import('./AppUnderMaintenanceScreen')).AppUnderMaintenanceScreen,
);
