// The screens by the names that navigators know; each is loaded when it is first shown. A new screen is one more line
// here, and every route that names it shows it from then on.
import { lazyScreen } from './navigation/lazyScreen';

// The first screens of every start come with it.
export { AppUnderMaintenanceScreen } from './screens/AppUnderMaintenanceScreen';
export { LoadingScreenConnected } from './screens/LoadingScreenConnected';

export const DummyScreen = lazyScreen(async () => (await import('./screens/DummyScreen')).DummyScreen);
export const HomeFidelityScreenConnected = lazyScreen(
  async () => (await import('@/features/homeModules/screens/HomeFidelityScreenConnected')).HomeFidelityScreenConnected,
);
export const ZOVMenuScreen = lazyScreen(
  async () => (await import('@/features/menu/screens/ZOVMenuScreen')).ZOVMenuScreen,
);
export const WebViewScreen = lazyScreen(async () => (await import('./screens/WebViewScreen')).WebViewScreen);
