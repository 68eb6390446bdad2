import type { Hub } from '@/core/hub';
import { homeModules } from '@/features/homeModules';
import { user } from '@/features/user';

import { core } from './core';

/** Every area of the app, in the order in which its sagas start. */
export const hubs: readonly Hub[] = [core, homeModules, user];
