/*
 * Assigns style variables to store variants and offers them in two forms. `paletteOf` returns the
 * whole palette of the running variant, while `storeColorsOf` turns only a variant's primary
 * colour into replacements for shared components. The entries are names of style variables, not
 * colour values.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { Replacements } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';

interface Palette {
  readonly primaryColor: StyleVariable;
  readonly primaryDarkColor?: StyleVariable;
  readonly supportColor: StyleVariable;
  /** Text colour on the support colour; white by default. */
  readonly onSupportColor?: StyleVariable;
  readonly fontColor: StyleVariable;
}

/** Colours by store variant. */
export const DEPARTMENT_PALETTES = {
  [ZOVEcomTypeEnum.STORE]: {
    primaryColor: '$ecommercePrimaryColor',
    primaryDarkColor: '$primaryDarkColorV2Colors',
    supportColor: '$supportColorOfferV2Colors',
    fontColor: '$nutritionalFactsTable',
  },
  [ZOVEcomTypeEnum.ADEGA]: {
    primaryColor: '$adegaPrimaryColor',
    primaryDarkColor: '$adegaPrimaryColor',
    supportColor: '$adegaSecondaryColor',
    onSupportColor: '$adegaPrimaryColor',
    fontColor: '$adegaPrimaryColor',
  },
  [ZOVEcomTypeEnum.SAME_HOUR]: {
    primaryColor: '$sameHourPrimaryColor',
    primaryDarkColor: '$sameHourPrimaryColor',
    supportColor: '$supportColorOfferV2Colors',
    fontColor: '$nutritionalFactsTable',
  },
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: {
    primaryColor: '$cozivoPrimaryColor',
    supportColor: '$supportColorOfferV2Colors',
    fontColor: '$nutritionalFactsTable',
  },
} as const satisfies Partial<Record<ZOVEcomTypeEnum, Palette>>;

/** Returns replacements for the grocery store's colours, for components that the store variant shares with it. */
export function storeColorsOf(variant: keyof typeof DEPARTMENT_PALETTES): Replacements {
  // The parameter type admits only variants that have an entry, so no fallback is needed here.
  const { primaryColor } = DEPARTMENT_PALETTES[variant];
  return {
    $ecommercePrimaryColor: primaryColor,
    $primaryColorV2Colors: primaryColor,
    $primaryColor: primaryColor,
    $secondaryAccent: primaryColor,
    $secondaryColorV2Colors: primaryColor,
    $lightBlue: primaryColor,
    $secondaryLightColor75OpacityV2Colors: '$silverV2Colors',
  };
}

/**
 * The same object under a wider type: it can be indexed with any variant, and a missing entry
 * shows up as undefined.
 */
const palettes: Partial<Record<ZOVEcomTypeEnum, Palette>> = DEPARTMENT_PALETTES;

/**
 * Falls back by whole palette, not by field: null or a variant without an entry gets the STORE
 * palette, but COZIVO_ORDERS keeps its own and its `primaryDarkColor` stays undefined.
 */
export const paletteOf = (running: ZOVEcomTypeEnum | null): Palette =>
  (running && palettes[running]) || DEPARTMENT_PALETTES[ZOVEcomTypeEnum.STORE];
