import { lazyScreen } from './lazyScreen';

export const WebViewScreen = lazyScreen(async () => (await import('../media/WebViewScreen')).WebViewScreen);
