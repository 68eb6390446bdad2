/*
 * Holds the palettes, fonts and corner radius that differ between the brands, chosen by
 * brandSelect when the module loads. The shared interface makes both brands fill in the same
 * fields, so code that reads the theme needs no check of the brand.
 */
import { brandSelect } from '@/environments/brand';

import { KelmarColorPalette, NewKelmarColorPalette, NewZOVColorPalette, ZOVColorPalette } from './palettes';

interface BrandTheme {
  /**
   * The names come from the "ru" palette, so the "ke" palette doesn't compile here if it lacks one
   * of them.
   */
  readonly BrandPalette: Readonly<Record<keyof typeof ZOVColorPalette, string>>;
  /**
   * Only names that both new palettes have can be read without a check; a name that just one of
   * them has is hidden by this type.
   */
  readonly NewBrandPalette: Readonly<
    Record<keyof typeof NewZOVColorPalette & keyof typeof NewKelmarColorPalette, string>
  > & {
    /**
     * Optional, so whoever reads it has to cope with undefined.
     */
    readonly darkRed?: string;
  };
  readonly fontSizeNormalizer: number;
  readonly font: string;
  readonly fontV2: string;
  /**
   * The weight part of a font's name. Joined to fontV2 with a hyphen it gives
   * "Montserrat-SemiBold" or "Roboto-Medium", which have to be among the brand's bundled fonts.
   */
  readonly fontV2SemiBold: string;
  readonly borderRadius: number;
}

export const brandTheme = brandSelect<BrandTheme>({
  ru: {
    BrandPalette: ZOVColorPalette,
    NewBrandPalette: NewZOVColorPalette,
    fontSizeNormalizer: 1,
    font: 'Roboto',
    fontV2: 'Montserrat',
    fontV2SemiBold: 'SemiBold',
    borderRadius: 12,
  },
  ke: {
    BrandPalette: KelmarColorPalette,
    NewBrandPalette: NewKelmarColorPalette,
    fontSizeNormalizer: 1,
    font: 'Roboto',
    fontV2: 'Roboto',
    // The bundled Roboto has no semibold weight, so the medium one is used.
    fontV2SemiBold: 'Medium',
    borderRadius: 8,
  },
});
