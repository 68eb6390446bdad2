/*
 * Derives the version flags from the running store and a toggle. `isLegacy` equals `isDepartment`,
 * while `isOMS` depends on the toggle alone, so both can be true.
 */
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppSelector } from '@/core/state';
import { OMSToggleService } from '@/core/toggles/OMSToggleService';

import { checkIsDepartment } from './checkIsDepartment';

/** Returns which back-end versions the current store uses. */
export function usePaymentVersions() {
  const isDepartment = checkIsDepartment(useAppSelector(selectCurrentRunning));
  return { isDepartment, isLegacy: isDepartment, isOMS: OMSToggleService.isActive() };
}
