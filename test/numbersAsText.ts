/** Returns the record as some back-ends send it. */
export const numbersAsText = <Record extends object>(record: Record) =>
  JSON.parse(
    JSON.stringify(record, (_key, value: unknown) => (typeof value === 'number' ? String(value) : value)),
  ) as Record;
