import type { ComponentType } from 'react';

import { lazyComponent } from '@/platform/lazy/lazyComponent';

import { ScreenLoading } from './ScreenLoading';

/**
 * Component for a screen whose code loads when it is first shown: `lazyScreen(async () => (await
 * import('…/AboutScreen')).AboutScreen)`.
 */
export const lazyScreen = <P extends object>(load: () => Promise<ComponentType<P>>) =>
  lazyComponent(load, ScreenLoading);
