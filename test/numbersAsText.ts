import { parseResponse } from '@/core/http/parseResponse';

/** Returns the record as some back-ends send it. */
export const numbersAsText = <Record extends object>(record: Record) =>
  JSON.parse(
    JSON.stringify(record, (_key, value: unknown) => (typeof value === 'number' ? String(value) : value)),
  ) as Record;

/** Returns the record as the app reads it from such a back-end. */
export const readFromText = <Record extends object>(record: Record) =>
  parseResponse(JSON.stringify(numbersAsText(record))) as Record;
