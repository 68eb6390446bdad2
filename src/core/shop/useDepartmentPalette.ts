import { useAppSelector } from '@/core/state';

import { paletteOf } from './DEPARTMENT_PALETTES';
import { selectCurrentRunning } from './selectors';

/** The colours of the store variant that runs, as names of style variables. */
export const useDepartmentPalette = () => paletteOf(useAppSelector(selectCurrentRunning));
