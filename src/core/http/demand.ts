/** What the next step needs of an answer. A good status without it is a failure, not a success. */
export function demand<T>(value: T | null | undefined, name: string): T {
  if (value === undefined || value === null || value === '') throw new Error(`the answer has no ${name}`);
  return value;
}
