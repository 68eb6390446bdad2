/*
 * Validators for a date of birth: besides presence and age, the typed text must match the date
 * format strictly, so an impossible day yields an error text instead of another date.
 */
import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { requireDateOfBirth, validateLessThan120YearsOld, validateOver16YearsOld } from '@/core/form/validators';
import { getText } from '@/core/getText';
import { dayjs } from '@/utils/dayjs';

/** The date library would turn February 31 into a day in March. */
const validateRealDate = (typed?: string) =>
  dayjs(typed, ZOVDateFormatEnum.DATE_DMY, true).isValid() ? undefined : getText('sign-up:error-date-of-birth');

export const birthDateRules = [
  requireDateOfBirth,
  validateRealDate,
  validateOver16YearsOld,
  validateLessThan120YearsOld,
];
