/*
 * Maps a store variant to its colours, either as a sheet of ready styles or as the name of one
 * style variable. The three sheets have the same keys, so a component can take a style without
 * knowing which variant is open. Both functions fall back to the grocery store's value, also when
 * the variant is undefined.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { sheet } from '@/theme/sheet';
import type { StyleVariable } from '@/theme/styleVariables';

/**
 * The empty last style keeps the key present, so a lookup works here as in the other sheets but
 * sets no colour.
 */
const storeTheme = sheet({
  primaryColorBackground: { backgroundColor: '$ecommercePrimaryColor' },
  dragBarCart: { backgroundColor: '$ecommercePrimaryColor' },
  primaryColorFont: { color: '$ecommercePrimaryColor' },
  primaryColorBorderBottom: { borderBottomColor: '$ecommercePrimaryColor' },
  subscriptionTitleColorFont: { color: '$ecommercePrimaryColor' },
  subscriptionValueColorFont: {},
});

/**
 * Unlike the other two sheets, the drag bar has a different colour from the primary background
 * here.
 */
const adegaTheme = sheet({
  primaryColorBackground: { backgroundColor: '$adegaPrimaryColor' },
  dragBarCart: { backgroundColor: '$adegaSecondaryColor' },
  primaryColorFont: { color: '$adegaPrimaryColor' },
  primaryColorBorderBottom: { borderBottomColor: '$adegaPrimaryColor' },
  subscriptionTitleColorFont: { color: '$adegaSubscriptionStamp' },
  subscriptionValueColorFont: { color: '$adegaSubscriptionStamp' },
});

const cozivoTheme = sheet({
  primaryColorBackground: { backgroundColor: '$cozivoPrimaryColor' },
  dragBarCart: { backgroundColor: '$cozivoPrimaryColor' },
  primaryColorFont: { color: '$cozivoPrimaryColor' },
  primaryColorBorderBottom: { borderBottomColor: '$cozivoPrimaryColor' },
  subscriptionTitleColorFont: { color: '$cozivoPrimaryColor' },
  subscriptionValueColorFont: { color: '$cozivoPrimaryColor' },
});

/** The styles in the colours of a store variant; every variant but these two shows the grocery store's. */
export function getStoreTheme(ecomType?: string) {
  if (ecomType === ZOVEcomTypeEnum.ADEGA) return adegaTheme;
  if (ecomType === ZOVEcomTypeEnum.COZIVO_ORDERS) return cozivoTheme;
  return storeTheme;
}

/** The variable that holds a store variant's colour, for use in a style. */
export function getStoreColor(ecomType?: string): StyleVariable {
  if (ecomType === ZOVEcomTypeEnum.ADEGA) return '$adegaPrimaryColor';
  if (ecomType === ZOVEcomTypeEnum.COZIVO_ORDERS) return '$cozivoPrimaryColor';
  // The fallback is a different variable from the one in `storeTheme`, so a change to one doesn't
  // reach the other.
  return '$primaryColorV2Colors';
}
