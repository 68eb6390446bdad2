import { useAppSelector } from '@/core/state';
import { selectCurrentRunning } from '@/features/ecomCore/selectors';

import { paletteOf } from './DEPARTMENT_PALETTES';

/** The colours of the store variant that runs, as names of style variables. */
export const useDepartmentPalette = () => paletteOf(useAppSelector(selectCurrentRunning));
