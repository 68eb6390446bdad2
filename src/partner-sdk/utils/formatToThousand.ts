import { addThousandSeparator } from '@/utils/addThousandSeparator';

/** Points as they are shown; a text that already is formatted stays as it is. */
export function formatToThousand(value: string | number | null | undefined) {
  const text = String(value || 0);
  return /[.,]|R\$/.test(text) ? text : addThousandSeparator(text);
}
