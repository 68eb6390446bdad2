import { dayjs } from '@/utils/dayjs';

/** Value and validation of an input; undefined until it is edited. */
export interface CardField {
  /** Includes the mask. */
  readonly value: string;
  readonly status: 'default' | 'error';
  readonly message?: string;
}

export const validField = (value: string): CardField => ({ value, status: 'default' });
export const invalidField = (value: string, message: string): CardField => ({ value, status: 'error', message });

/** Returns a validator for texts of at most `longest` characters. */
export const limitLength = (longest: number, message: string) => (value: string) =>
  value.length > longest ? invalidField(value, message) : validField(value);

/** Validates "MM/YY"; a card is valid until the end of that month. Shorter texts are incomplete, not invalid. */
export function validateExpiry(value: string, before?: CardField): CardField {
  if (value.length <= 4) return { ...validField(value), ...before, value };
  const [month = '', year = ''] = value.split('/');
  const isMonth = Number(month) >= 1 && Number(month) <= 12;
  const end = dayjs(`20${year}-${month}-01`).endOf('month');
  return isMonth && end.isValid() && !end.isBefore(dayjs()) ? validField(value) : invalidField(value, 'Data inválida');
}
