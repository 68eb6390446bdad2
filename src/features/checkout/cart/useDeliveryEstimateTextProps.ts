/*
 * Chooses between two kinds of text for a basket: a number of days, or a day with a window of
 * hours. The days come first and the slot is used only if they don't apply. The running shop is
 * read from the store because it helps decide whether the day is reformatted.
 */
import type { TextKey } from '@/core/getText';
import type { TextParams } from '@/core/getText';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppSelector } from '@/core/state';
import { NALToggleService } from '@/core/toggles/NALToggleService';
import { formatDateString } from '@/utils/dates';

type Maybe<T> = T | null | undefined;

interface Estimate {
  /** Sent within some days instead of delivered in a slot. */
  readonly isDynamicDelivery?: Maybe<boolean>;
  readonly freightEstimateDays?: Maybe<number>;
  /** "YYYY-MM-DD" with `needFormatter`, otherwise as shown. */
  readonly selectedDeliveryDay?: Maybe<string>;
  /** "HH:mm" */
  readonly selectedInitialHour?: Maybe<string>;
  readonly selectedEndHour?: Maybe<string>;
  readonly needFormatter?: boolean;
}

/**
 * Turns "14:30" into "14h30"; the brackets keep the h as a plain letter in the format.
 */
const hour = (time: string) => formatDateString(time, 'HH:mm', 'HH[h]mm');

/** Returns the text of a basket's delivery estimate; undefined if there is none. */
export function useDeliveryEstimateTextProps({
  isDynamicDelivery,
  freightEstimateDays: estimate,
  selectedDeliveryDay: day,
  selectedInitialHour: from,
  selectedEndHour: to,
  needFormatter,
}: Estimate): { readonly textKey: TextKey; readonly textParams: TextParams } | undefined {
  const isDepartment = checkIsDepartment(useAppSelector(selectCurrentRunning));
  // An estimate of 0 or null falls through to the slot. 1 takes the singular text, 2 the plural.
  if (isDynamicDelivery && estimate) {
    const textKey = estimate > 1 ? 'cart:delivery-estimate:plural' : 'cart:delivery-estimate:singular';
    return { textKey, textParams: { estimate } };
  }
  // Both hours are required, while a missing day doesn't stop the text from being returned.
  if (!from || !to) return undefined;
  // All three conditions must hold for the day to be parsed; otherwise it is shown exactly as it
  // came.
  const isIsoDay = needFormatter && NALToggleService.isActive() && !isDepartment;
  const date = isIsoDay ? formatDateString(day ?? '', 'YYYY-MM-DD', 'DD/MM/YYYY') : day;
  return { textKey: 'cart:delivery:date-hour', textParams: { date, hourFrom: hour(from), hourTo: hour(to) } };
}
