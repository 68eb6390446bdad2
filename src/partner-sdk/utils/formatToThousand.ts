import { addThousandSeparator } from '@/utils/addThousandSeparator';

/** Points as members read them: 1234567 is "1.234.567". What is written out already stays as it is. */
export function formatToThousand(value: string | number | null | undefined) {
  const text = String(value || 0);
  return /[.,]|R\$/.test(text) ? text : addThousandSeparator(text);
}
