import settings from '#settings';

export const ZOVBrandEnum = {
  KELMAR: 'ke',
  RUVIX: 'ru',
  /** Not a brand, but the icon set of the e-commerce store, which is selected by the same parameter. */
  STORE: 'store',
} as const;
export type ZOVBrandEnum = (typeof ZOVBrandEnum)[keyof typeof ZOVBrandEnum];

export const BRAND = settings.BRAND;
export const IS_RU = BRAND === ZOVBrandEnum.RUVIX;
export const IS_KE = BRAND === ZOVBrandEnum.KELMAR;

/** Returns the value for the build's brand; undefined without one. */
export function brandSelect<T>(map: { readonly ru: T; readonly ke: T }): T;
export function brandSelect<T>(map: { readonly ru?: T; readonly ke?: T }): T | undefined;
export function brandSelect<T>(map: { readonly ru?: T; readonly ke?: T }) {
  return map[BRAND];
}
