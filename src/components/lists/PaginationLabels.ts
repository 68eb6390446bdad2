import { getText } from '@/core/getText';

/** Page of a list as sent by the back-end, counted from 0. */
export interface PageRecord {
  readonly number: number;
  readonly size: number;
  readonly numberOfElements: number;
  readonly totalElements: number;
}

export const PaginationLabels = {
  /** For example "21 - 30 de 135". */
  TOTAL_ELEMENTS({ number, size, numberOfElements, totalElements }: PageRecord) {
    const before = number * size;
    return `${before + 1} - ${before + numberOfElements} ${getText('common:from').toLowerCase()} ${totalElements}`;
  },
};
