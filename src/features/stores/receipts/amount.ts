import { withComma } from '@/utils/Money';
import { readNumber } from '@/utils/readNumber';

/** Formats 1234.5 as "1234,50"; "" for an unknown amount. */
export function amount(reais?: number | null) {
  const value = readNumber(reais);
  return typeof value === 'number' ? withComma(value) : '';
}
