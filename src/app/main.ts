import { openRoot } from '@/platform/root/openRoot';

import { App } from './App';
import { askAhead } from './start/askAhead';

openRoot(askAhead, () => App);
