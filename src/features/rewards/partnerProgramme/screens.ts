/*
 * Loads the partner programme's screen through a dynamic import.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const OrbyScreen = lazyScreen(async () => (await import('./screens/OrbyScreen')).OrbyScreen);
