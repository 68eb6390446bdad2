const NUMBER = /^-?(0|[1-9]\d{0,14})(\.\d+)?$/;

/** Converts a number that some back-ends send as text. Any other value stays, such as an id with letters. */
export const readNumber = <T>(value: T) =>
  (typeof value === 'string' && NUMBER.test(value) ? Number(value) : value) as T;

/** Converts the fields of a record that holds no texts. */
export const readNumbers = <T extends object>(record: T) =>
  Object.fromEntries(Object.entries(record).map(([field, value]) => [field, readNumber<unknown>(value)])) as T;
