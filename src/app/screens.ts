// The screens by the names that navigators know; each is loaded when it is first shown. A feature names its own in its
// `screens.ts`, and every route that names one shows it from then on.
import { lazyScreen } from '@/components/screen/lazyScreen';

// Every start begins with the first, and leads to the second unless somebody is signed in.
export { LoadingScreenConnected } from './screens/LoadingScreenConnected';
export { LoginScreenConnected } from '@/features/account/signIn/LoginScreenConnected';

// The frame that screens are drawn in.
export { BaseScreen } from '@/components/screen/BaseScreen';
export { withBaseScreen } from '@/components/screen/withBaseScreen';

export const BaseKeyboardScreen = lazyScreen(
  async () => (await import('@/components/screen/BaseKeyboardScreen')).BaseKeyboardScreen,
);

export const AppUnderMaintenanceScreen = lazyScreen(
  async () => (await import('./screens/AppUnderMaintenanceScreen')).AppUnderMaintenanceScreen,
);
export const DummyScreen = lazyScreen(async () => (await import('@/components/screen/DummyScreen')).DummyScreen);
export const WebViewScreen = lazyScreen(async () => (await import('@/components/media/WebViewScreen')).WebViewScreen);

export * from '@/features/about/screens';
export * from '@/features/account/screens';
export * from '@/features/homeModules/screens';
export * from '@/features/menu/screens';
export * from '@/features/preferences/screens';
