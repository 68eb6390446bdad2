/*
 * Loads the menu screen's module through a dynamic import, wrapped by `lazyScreen`.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ZOVMenuScreen = lazyScreen(async () => (await import('./screens/ZOVMenuScreen')).ZOVMenuScreen);
