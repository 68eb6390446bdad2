import { addThousandSeparator } from '@/utils/addThousandSeparator';

/** Formats the integer part of a number: "1.234.567". */
export const formatedValue = (value: number | string) => addThousandSeparator(Number.parseInt(String(value), 10));

/** Formats a number with up to three decimals: "1.234,5". Phones have no Brazilian number format built in. */
export function formatedDecimalValue(value: number) {
  const [whole = '', decimals] = String(Number(value.toFixed(3))).split('.');
  return addThousandSeparator(whole) + (decimals ? `,${decimals}` : '');
}
