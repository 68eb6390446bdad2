import { useAppSelector } from '@/core/state';

import { paletteOf } from './DEPARTMENT_PALETTES';
import { selectCurrentRunning } from './selectors';

/** Returns the colours of the current store variant, as names of style variables. */
export const useDepartmentPalette = () => paletteOf(useAppSelector(selectCurrentRunning));
