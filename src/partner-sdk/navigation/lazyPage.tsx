import type { ComponentType } from 'react';

import { lazyComponent } from '@/platform/lazy/lazyComponent';

import { PageLoading } from '../components/PageLoading';

/** Creates a page whose code loads when it is first shown: `lazyPage(async () => (await import('./BagPage')).BagPage)`. */
export const lazyPage = <P extends object>(load: () => Promise<ComponentType<P>>) => lazyComponent(load, PageLoading);
