import type { ComponentType } from 'react';

import { lazyScreen } from '@/components/screen/lazyScreen';

import * as fidelityScreens from '../fidelityScreens';
import * as screens from '../screens';
import type { ScreenName } from './ScreenName';

// oxlint-disable-next-line typescript/no-explicit-any -- each screen has its own params
type Screens = Partial<Record<ScreenName, ComponentType<any>>>;

const NotAvailableScreen = lazyScreen(async () => (await import('../screens/NotAvailableScreen')).NotAvailableScreen);

/** The screen that an index holds under this name, or a notice as long as it holds none. */
export const screenOf = (name: ScreenName) =>
  (screens as Screens)[name] ?? (fidelityScreens as Screens)[name] ?? NotAvailableScreen;
