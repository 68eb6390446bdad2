import { isObject } from './isObject';

type Fields = Readonly<Record<string, unknown>>;

/** Whether both objects have the same keys with identical values. */
export const objectEquals = (a: Fields, b: Fields) =>
  Object.keys(a).length === Object.keys(b).length &&
  Object.keys(b).every((key) => Object.hasOwn(a, key) && a[key] === b[key]);

/** Returns the first key with a truthy value. */
export const getValidObjectKey = (object: Fields) => Object.keys(object).find((key) => object[key]);

const isFilled = (value: unknown) => value !== null && value !== undefined && value !== '';

/** Removes fields without a value, also in nested objects; nested objects that end up empty are removed too. */
export function removeEmptyFields(
  object: Fields,
  keep: (value: unknown) => boolean = isFilled,
): Record<string, unknown> {
  const cleaned = Object.entries(object).map(([key, value]) => [
    key,
    isObject(value) ? removeEmptyFields(value) : value,
  ]);
  return Object.fromEntries(
    cleaned.filter(([, value]) => (isObject(value) ? Object.keys(value).length > 0 : keep(value))),
  ) as Record<string, unknown>;
}

type Selection = string | Readonly<Record<string, number>>;

const parseSelection = (names: string) =>
  Object.fromEntries(names.split(' ').map((name) => [name.replace(/[+-]/g, ''), name.startsWith('-') ? 0 : 1]));

/** Picks fields, with "a b" or `{ a: 1, b: 1 }`, or omits them, with "-a -b" or `{ a: 0, b: 0 }`. */
export function selectFields(object: Fields, selection?: Selection): Fields {
  if (!selection) return object;
  const fields = typeof selection === 'string' ? parseSelection(selection) : selection;
  const isExclusion = Object.values(fields).every((value) => value === 0);
  return Object.fromEntries(
    Object.entries(object).filter(([key]) => (Object.hasOwn(fields, key) ? fields[key] === 1 : isExclusion)),
  );
}

interface Attribute {
  readonly code?: string;
  readonly value?: unknown;
}

export const attributeValue = <A extends Attribute>(
  attributes: readonly A[] | null | undefined,
  code: string,
): A['value'] | undefined => attributes?.find((attribute) => attribute.code === code)?.value;
