/*
 * Maps a store variant to its colours, either as a set of styles or as the name of one style
 * variable. The three style tables have the same keys, so a screen can use whichever one it gets
 * without knowing the variant. Both functions compare with the same two variants and otherwise
 * fall back to the grocery store. A variant that gets colours of its own therefore needs a branch
 * in each function.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { createStyles } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';

/**
 * The empty `subscriptionValueColorFont` sets no colour here, but keeps the key available to
 * callers.
 */
const storeTheme = createStyles({
  primaryColorBackground: { backgroundColor: '$ecommercePrimaryColor' },
  dragBarCart: { backgroundColor: '$ecommercePrimaryColor' },
  primaryColorFont: { color: '$ecommercePrimaryColor' },
  primaryColorBorderBottom: { borderBottomColor: '$ecommercePrimaryColor' },
  subscriptionTitleColorFont: { color: '$ecommercePrimaryColor' },
  subscriptionValueColorFont: {},
});

/**
 * The cart's drag bar is the one style here that takes the secondary colour.
 */
const adegaTheme = createStyles({
  primaryColorBackground: { backgroundColor: '$adegaPrimaryColor' },
  dragBarCart: { backgroundColor: '$adegaSecondaryColor' },
  primaryColorFont: { color: '$adegaPrimaryColor' },
  primaryColorBorderBottom: { borderBottomColor: '$adegaPrimaryColor' },
  subscriptionTitleColorFont: { color: '$adegaSubscriptionStamp' },
  subscriptionValueColorFont: { color: '$adegaSubscriptionStamp' },
});

const cozivoTheme = createStyles({
  primaryColorBackground: { backgroundColor: '$cozivoPrimaryColor' },
  dragBarCart: { backgroundColor: '$cozivoPrimaryColor' },
  primaryColorFont: { color: '$cozivoPrimaryColor' },
  primaryColorBorderBottom: { borderBottomColor: '$cozivoPrimaryColor' },
  subscriptionTitleColorFont: { color: '$cozivoPrimaryColor' },
  subscriptionValueColorFont: { color: '$cozivoPrimaryColor' },
});

/** Returns the styles in a store variant's colours; variants without colours of their own get the grocery store's. */
export function getStoreTheme(ecomType?: string) {
  if (ecomType === ZOVEcomTypeEnum.ADEGA) return adegaTheme;
  if (ecomType === ZOVEcomTypeEnum.COZIVO_ORDERS) return cozivoTheme;
  return storeTheme;
}

/** Returns the style variable for a store variant's colour. */
export function getStoreColor(ecomType?: string): StyleVariable {
  if (ecomType === ZOVEcomTypeEnum.ADEGA) return '$adegaPrimaryColor';
  if (ecomType === ZOVEcomTypeEnum.COZIVO_ORDERS) return '$cozivoPrimaryColor';
  // This fallback is a different variable from the `$ecommercePrimaryColor` used in `storeTheme`.
  return '$primaryColorV2Colors';
}
