/*
 * Imports the survey screen's module on demand and picks its named export.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ResearchScreenConnected = lazyScreen(
  async () => (await import('./screens/ResearchScreenConnected')).ResearchScreenConnected,
);
