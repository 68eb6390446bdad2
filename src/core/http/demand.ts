/** Checks that an answer has the field that the next step needs: status 200 without it is a failure. */
export function demand<T>(value: T | null | undefined, name: string): T {
  if (value === undefined || value === null || value === '') throw new Error(`the answer has no ${name}`);
  return value;
}
