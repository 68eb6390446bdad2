/** Removes null values, so that a model keeps its own defaults as it does for missing fields. */
export const withoutNulls = <T extends object>(record: T) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null)) as T;
