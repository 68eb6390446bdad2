/*
 * Turns a slot into the line on a store's badge, with its day and starting hour, or into a warning
 * when no slot can be offered.
 */
import { getText } from '@/core/getText';
import { formatDateWithComparative } from '@/utils/dates';
import { dayjs } from '@/utils/dayjs';

import type { Barrel } from '../PickUpStore';

/** Returns the text for a store's next pick-up slot, or for having none. */
export function getNextBarrelInfo(barrel: Barrel | null | undefined, isUnavailable: boolean) {
  if (isUnavailable || !barrel) return getText('delivery-options:select-store:unavailable-warning');
  const day = dayjs(barrel.barrelDay, 'YYYY-MM-DD');
  const barrelDayFormatted = formatDateWithComparative(day, 'DD [de] MMMM').toLowerCase();
  // Keeps the hour alone: '08:30:00' is cut to '08:30', then split to '08'.
  const barrelInitialHour = barrel.initialHour.slice(0, 5).split(':')[0];
  return getText('delivery-card:next-barrel', { barrelDayFormatted, barrelInitialHour });
}
