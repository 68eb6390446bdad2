/**
 * Returns a value that the next step requires, and throws if it is missing. A response with status 200 but without the
 * required field counts as a failure.
 */
export function requireValue<T>(value: T | null | undefined, name: string): T {
  if (value === undefined || value === null || value === '') throw new Error(`there is no ${name}`);
  return value;
}

/** Returns a list that the next step requires. Some back-ends send null for an empty one. */
export const requireList = <T>(list: readonly T[] | null | undefined, name: string): readonly T[] =>
  list === null ? [] : requireValue(list, name);
