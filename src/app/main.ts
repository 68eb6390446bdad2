/*
 * Opens the app's root with `prefetchStart` and a function that returns `App`.
 */
import { openRoot } from '@/platform/root/openRoot';

import { App } from './App';
import { prefetchStart } from './start/prefetchStart';

openRoot(prefetchStart, () => App);
