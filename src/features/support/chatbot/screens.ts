/*
 * Wraps both chat screens in lazyScreen, with dynamic imports, so this module doesn't statically
 * pull in either one.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ChatbotCpfScreenConnected = lazyScreen(
  async () => (await import('./screens/ChatbotCpfScreenConnected')).ChatbotCpfScreenConnected,
);
export const ChatbotScreenConnected = lazyScreen(
  async () => (await import('./screens/ChatbotScreenConnected')).ChatbotScreenConnected,
);
