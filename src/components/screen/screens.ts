import { lazyScreen } from './lazyScreen';

// Common frame of all screens.
export { BaseScreen } from './BaseScreen';
export { withBaseScreen } from './withBaseScreen';

export const BaseKeyboardScreen = lazyScreen(async () => (await import('./BaseKeyboardScreen')).BaseKeyboardScreen);
export const DummyScreen = lazyScreen(async () => (await import('./DummyScreen')).DummyScreen);
export const WebViewScreen = lazyScreen(async () => (await import('../media/WebViewScreen')).WebViewScreen);
