/** Removes null values, so that a model keeps its own defaults as it does for missing fields. */
export const withoutNulls = (record: object) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null));
