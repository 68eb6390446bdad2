import { BRAND } from '@/environments/brand';

type Groups = Readonly<Record<string, object>>;
type Merged<A extends Groups, B extends Groups> = {
  [K in keyof A | keyof B]: (K extends keyof A ? A[K] : unknown) & (K extends keyof B ? B[K] : unknown);
};

/** Merges two records entry by entry; the second one's properties win. */
export function mergeObjects<A extends Groups>(base: A, overrides?: undefined): A;
export function mergeObjects<A extends Groups, B extends Groups>(base: A, overrides: B): Merged<A, B>;
export function mergeObjects(base: Groups, overrides?: Groups) {
  if (!overrides) return base;
  const names = Object.keys({ ...base, ...overrides });
  return Object.fromEntries(names.map((name) => [name, { ...base[name], ...overrides[name] }]));
}

/** Merges a record with the overrides of the build's brand, which must exist. */
export function mergeObjectsByBrand<A extends Groups, B extends Groups>(
  base: A,
  byBrand: { readonly ru?: B; readonly ke?: B },
) {
  const overrides = byBrand[BRAND];
  if (!overrides) throw new Error('O segundo parâmetro deve conter um objeto com uma brand válida');
  return mergeObjects(base, overrides);
}
