import { readAmount, withComma } from '@/utils/Money';

/** Formats 1234.5 as "1234,50"; "" for an unknown amount. */
export function amount(reais?: number | null) {
  const value = readAmount(reais);
  return value === undefined ? '' : withComma(value);
}
