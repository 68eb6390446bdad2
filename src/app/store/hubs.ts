import type { Hub } from '@/core/hub';
import { account } from '@/features/account';
import { deliveryOptions } from '@/features/deliveryOptions';
import { dynamicLink } from '@/features/dynamicLink';
import { ecomCore } from '@/features/ecomCore';
import { homeModules } from '@/features/homeModules';
import { nurOffer } from '@/features/nurOffer';
import { preferences } from '@/features/preferences';

import { core, shell } from './core';

/** Every area of the app, in the order in which its sagas start. */
export const hubs: readonly Hub[] = [
  core,
  shell,
  account,
  dynamicLink,
  ecomCore,
  homeModules,
  deliveryOptions,
  nurOffer,
  preferences,
];
