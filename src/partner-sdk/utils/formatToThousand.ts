import { addThousandSeparator } from '@/utils/addThousandSeparator';

/** Formats points for display. Text that is already formatted stays unchanged. */
export function formatToThousand(value: string | number | null | undefined) {
  const text = String(value || 0);
  return /[.,]|R\$/.test(text) ? text : addThousandSeparator(text);
}
