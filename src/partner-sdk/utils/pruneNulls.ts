import { isObject } from '@/utils/isObject';

/** Removes null fields and entries, also nested ones, so that one of them doesn't take away the whole page. */
export function pruneNulls<T>(value: T): T {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(pruneNulls) as T;
  if (!isObject(value)) return value;
  const filled = Object.entries(value).filter(([, field]) => field !== null);
  return Object.fromEntries(filled.map(([name, field]) => [name, pruneNulls(field)])) as T;
}
