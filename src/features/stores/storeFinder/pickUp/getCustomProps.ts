/*
 * Chooses the four colours of a pick-up store's row from the running shop. A department uses the
 * primary colour of its palette for all four, and any other value falls through to the colours of
 * the brand.
 */
import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { paletteOf } from '@/core/shop/DEPARTMENT_PALETTES';
import { brandSelect } from '@/environments/brand';
import type { StyleVariable } from '@/theme/styleVariables';

type RowColor = 'distanceTextColor' | 'nextBarrelTextColor' | 'storeIconColor' | 'badgeBackgroundColor';
type RowColors = Readonly<Record<RowColor, StyleVariable>>;

/**
 * The brands share the icon and badge colours, so just the two text colours are parameters.
 */
const inGrocery = (text: StyleVariable, nextBarrelTextColor: StyleVariable): RowColors => ({
  distanceTextColor: text,
  nextBarrelTextColor,
  storeIconColor: '$primaryColorV2Colors',
  badgeBackgroundColor: '$badgeBackgroundColor',
});

/** Returns the colours of a pick-up store's row in the open shop. */
export function getCustomProps(running: ZOVEcomTypeEnum | null): RowColors {
  // This check comes first so that paletteOf receives nothing but values that passed it.
  if (checkIsDepartment(running)) {
    const { primaryColor } = paletteOf(running);
    return {
      distanceTextColor: primaryColor,
      nextBarrelTextColor: primaryColor,
      storeIconColor: primaryColor,
      badgeBackgroundColor: primaryColor,
    };
  }
  return brandSelect({
    ru: inGrocery('$primaryColorV2Colors', '$primaryColorV2Colors'),
    ke: inGrocery('$secondaryColorV2Colors', '$secondaryDarkColorV2Colors'),
  });
}
