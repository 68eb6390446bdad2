import { dayjs } from '@/utils/dayjs';

/** One input. A field that nobody has typed in has none. */
export interface CardField {
  /** With its mask. */
  readonly value: string;
  readonly status: 'default' | 'error';
  readonly message?: string;
}

export const validField = (value: string): CardField => ({ value, status: 'default' });
export const invalidField = (value: string, message: string): CardField => ({ value, status: 'error', message });

/** A field whose text may be this long. */
export const limitLength = (longest: number, message: string) => (value: string) =>
  value.length > longest ? invalidField(value, message) : validField(value);

/** "MM/YY", good until the end of its month. Shorter texts are still being typed. */
export function validateExpiry(value: string, before?: CardField): CardField {
  if (value.length <= 4) return { ...validField(value), ...before, value };
  const [month = '', year = ''] = value.split('/');
  const isMonth = Number(month) >= 1 && Number(month) <= 12;
  const end = dayjs(`20${year}-${month}-01`).endOf('month');
  return isMonth && end.isValid() && !end.isBefore(dayjs()) ? validField(value) : invalidField(value, 'Data inválida');
}
