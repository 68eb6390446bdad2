/*
 * Defers loading the screen's module until `lazyScreen` calls the loader.
 */
import { lazyScreen } from './lazyScreen';

export const WebViewScreen = lazyScreen(async () => (await import('./WebViewScreen')).WebViewScreen);
