import { lazyScreen } from './lazyScreen';

// The frame that screens are drawn in.
export { BaseScreen } from './BaseScreen';
export { withBaseScreen } from './withBaseScreen';

export const BaseKeyboardScreen = lazyScreen(async () => (await import('./BaseKeyboardScreen')).BaseKeyboardScreen);
export const DummyScreen = lazyScreen(async () => (await import('./DummyScreen')).DummyScreen);
export const WebViewScreen = lazyScreen(async () => (await import('../media/WebViewScreen')).WebViewScreen);
