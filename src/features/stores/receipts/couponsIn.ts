/*
 * Parses both bounds once, pairs each receipt with its parsed date, then filters, sorts and
 * unwraps these pairs.
 */
import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import type { Coupon } from '@/core/models/Coupon';
import type { MonthRange } from '@/core/navigation/fidelityStack';
import { dayjs } from '@/utils/dayjs';

/** Returns the receipts of the range, first and last day included, newest first. */
export function couponsIn({ from, to }: MonthRange, coupons: readonly Coupon[]) {
  const [first, last] = [from, to].map((day) => dayjs(day, ZOVDateFormatEnum.DATE_DMY));
  // A missing date becomes '', which is invalid and drops out; `dayjs(undefined)` would mean the
  // current time.
  return coupons
    .map((coupon) => ({ coupon, moment: dayjs(coupon.date ?? '') }))
    .filter(({ moment }) => moment.isValid() && !moment.isBefore(first, 'day') && !moment.isAfter(last, 'day'))
    .sort((a, b) => b.moment.valueOf() - a.moment.valueOf())
    .map(({ coupon }) => coupon);
}
