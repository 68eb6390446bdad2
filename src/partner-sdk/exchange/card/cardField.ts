import { dayjs } from '@/utils/dayjs';

/** One input. A field that nobody has typed in has none. */
export interface CardField {
  /** With its mask. */
  readonly value: string;
  readonly status: 'default' | 'error';
  readonly message?: string;
}

export const right = (value: string): CardField => ({ value, status: 'default' });
export const wrong = (value: string, message: string): CardField => ({ value, status: 'error', message });

/** A field whose text may be this long. */
export const upTo = (longest: number, message: string) => (value: string) =>
  value.length > longest ? wrong(value, message) : right(value);

/** "MM/YY", good until the end of its month. Shorter texts are still being typed. */
export function readExpiry(value: string, before?: CardField): CardField {
  if (value.length <= 4) return { ...right(value), ...before, value };
  const [month = '', year = ''] = value.split('/');
  const isMonth = Number(month) >= 1 && Number(month) <= 12;
  const end = dayjs(`20${year}-${month}-01`).endOf('month');
  return isMonth && end.isValid() && !end.isBefore(dayjs()) ? right(value) : wrong(value, 'Data inválida');
}
