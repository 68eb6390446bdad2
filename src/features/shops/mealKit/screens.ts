import { lazyScreen } from '@/components/screen/lazyScreen';

export const CozivoHomeScreenConnected = lazyScreen(
  async () => (await import('./screens/CozivoHomeScreenConnected')).CozivoHomeScreenConnected,
);

export const CozivoOrdersCategoryListScreenConnected = lazyScreen(
  async () =>
    (await import('./screens/CozivoOrdersCategoryListScreenConnected')).CozivoOrdersCategoryListScreenConnected,
);
export const CozivoOrdersWebviewScreen = lazyScreen(
  async () => (await import('./screens/CozivoOrdersWebviewScreen')).CozivoOrdersWebviewScreen,
);
