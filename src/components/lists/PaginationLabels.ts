import { getText } from '@/core/getText';

/** A page of a list, as the back-end counts it: pages from 0. */
export interface PageRecord {
  readonly number: number;
  readonly size: number;
  readonly numberOfElements: number;
  readonly totalElements: number;
}

export const PaginationLabels = {
  /** Such as "21 - 30 de 135". */
  TOTAL_ELEMENTS({ number, size, numberOfElements, totalElements }: PageRecord) {
    const before = number * size;
    return `${before + 1} - ${before + numberOfElements} ${getText('common:from').toLowerCase()} ${totalElements}`;
  },
};
