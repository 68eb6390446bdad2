/*
 * Defers loading the schedule screens through dynamic imports.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const DepartmentScheduleScreenConnected = lazyScreen(
  async () => (await import('./screens/DepartmentScheduleScreenConnected')).DepartmentScheduleScreenConnected,
);
export const StoreScheduleScreenConnected = lazyScreen(
  async () => (await import('./screens/StoreScheduleScreenConnected')).StoreScheduleScreenConnected,
);
/**
 * The same component under a second name: the wine store shares the grocery's screen.
 */
export const AdegaScheduleScreenConnected = StoreScheduleScreenConnected;
