/**
 * What the next step needs, from an answer or from the state; throws by its name where it is missing. Status 200 without
 * the field that counts is a failure.
 */
export function demand<T>(value: T | null | undefined, name: string): T {
  if (value === undefined || value === null || value === '') throw new Error(`there is no ${name}`);
  return value;
}
