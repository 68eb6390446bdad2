/*
 * Gives each store its own lazily loaded screen components. A screen's module is imported when its
 * loader runs, and the loaders of one module share the same instance of it.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

// All stores use the same screens, each under names of its own.
const summary = async () => (await import('./screens/OrderSummaryScreen')).OrderSummaryScreen;
export const StoreOrderSummaryScreenConnected = lazyScreen(summary);
export const DepartmentOrderSummaryScreenConnected = lazyScreen(summary);
export const AdegaOrderSummaryScreenConnected = lazyScreen(summary);

const detail = async () => (await import('./screens/OrderDetailScreen')).OrderDetailScreen;
export const StoreOrderDetailScreenConnected = lazyScreen(detail);
export const DepartmentOrderDetailScreenConnected = lazyScreen(detail);
/**
 * Comes from the same module as the other detail screens but picks a different export, so it can't
 * share their loader.
 */
export const AdegaOrderDetailScreenConnected = lazyScreen(
  async () => (await import('./screens/OrderDetailScreen')).AdegaOrderDetailScreen,
);

const error = async () => (await import('./screens/OrderErrorScreen')).OrderErrorScreen;
export const OrderErrorScreen = lazyScreen(error);
export const DepartmentOrderErrorScreen = lazyScreen(error);
