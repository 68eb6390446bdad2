/*
 * Formats a bill's closing month and due date for display, and puts bills in order of closing.
 */
import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { dayjs } from '@/utils/dayjs';

import type { NurStatement } from '../OpenBanking';

/** "novembro" in the current year, "nov/25" in others. */
export function monthOf({ closing_date }: Pick<NurStatement, 'closing_date'>) {
  const closed = dayjs(closing_date);
  // From January on, a bill closed in December shows its year too.
  const isThisYear = closed.isSame(dayjs(), 'year');
  return closed.format(isThisYear ? ZOVDateFormatEnum.DATE_MMMM : ZOVDateFormatEnum.DATE_MMMY);
}

/** Oldest first. */
export const sortedStatements = (statements: readonly NurStatement[]) =>
  statements.toSorted((one, other) => dayjs(one.closing_date).valueOf() - dayjs(other.closing_date).valueOf());

/**
 * Without the check, dayjs(undefined) would show today as the due date.
 */
export const dueDateOf = ({ due_date }: Pick<NurStatement, 'due_date'>) =>
  due_date ? dayjs(due_date).format(ZOVDateFormatEnum.DATE_DM) : '';
