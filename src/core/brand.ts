import settings from '#settings';

export const ZOVBrandEnum = {
  KELMAR: 'ke',
  RUVIX: 'ru',
  /** No brand of a build: the icon set of the e-commerce store, chosen where brands are. */
  STORE: 'store',
} as const;
export type ZOVBrandEnum = (typeof ZOVBrandEnum)[keyof typeof ZOVBrandEnum];

export const BRAND = settings.BRAND;
export const IS_RU = BRAND === ZOVBrandEnum.RUVIX;
export const IS_KE = BRAND === ZOVBrandEnum.KELMAR;

/** The entry for the build's brand; undefined when it has none. */
export function brandSelect<T>(map: { readonly ru: T; readonly ke: T }): T;
export function brandSelect<T>(map: { readonly ru?: T; readonly ke?: T }): T | undefined;
export function brandSelect<T>(map: { readonly ru?: T; readonly ke?: T }) {
  return map[BRAND];
}
