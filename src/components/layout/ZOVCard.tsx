/*
 * Draws a box in one of two looks: the classic card, or a padded card with a named shadow. The
 * shadow flags are split off from the view's own props and turned into a list of styles in a fixed
 * order. The caller's style comes last and wins.
 */
import { View, type ViewProps } from 'react-native';

import { withTheme } from '@/theme/withTheme';

/**
 * The order decides which shadow wins. Each name is also used as a key of the styles below, so a
 * new shadow needs an entry there.
 */
const shadows = ['base', 'uniform', 'spread', 'float', 'above'] as const;

/** Without a shadow it is the classic card. If several are set, the last one in the order of `shadows` applies. */
export type ZOVCardProps = ViewProps & { readonly [Name in (typeof shadows)[number]]?: boolean | undefined };

export function ZOVCard({ style, base, uniform, spread, float, above, ...others }: ZOVCardProps) {
  const isSet = { base, uniform, spread, float, above };
  // With `float` and `base` both set, this gives `base`, then `float`. Later styles override
  // earlier ones, so the radius is 16 and not 5.
  const chosen = shadows.filter((name) => isSet[name]);
  return (
    <View
      {...others}
      style={[chosen.length > 0 ? styles.card : styles.classic, chosen.map((name) => styles[name]), style]}
    />
  );
}

/**
 * The second argument holds changes per brand: with `ke` the opacity of `base` is 0.1, while
 * `uniform` keeps 0.06.
 */
const styles = withTheme(
  {
    classic: {
      backgroundColor: '$secondaryBackgroundColor',
      borderRadius: '$defaultBorderRadius',
      shadowColor: '$shadowColor',
      shadowOffset: { width: 0, height: 1 },
      shadowRadius: 2,
      shadowOpacity: 0.2,
      elevation: 3,
    },
    card: {
      padding: 12,
      backgroundColor: '$secondaryBackgroundColor',
      borderRadius: '$defaultBorderRadiusV2Borders',
      shadowColor: '$shadowColorV2Colors',
    },
    base: { shadowOffset: { width: 0, height: 1 }, shadowRadius: 5, elevation: 2, shadowOpacity: 0.06 },
    uniform: { shadowOffset: { width: 0, height: 0 }, shadowRadius: 8, elevation: 1, shadowOpacity: 0.06 },
    spread: { shadowOffset: { width: 0, height: 6 }, shadowRadius: 12, elevation: 12, shadowOpacity: 0.08 },
    float: { shadowOffset: { width: 0, height: 8 }, shadowRadius: 16, elevation: 16, shadowOpacity: 0.12 },
    above: { shadowOffset: { width: 0, height: -1 }, shadowRadius: 5, elevation: 1, shadowOpacity: 0.06 },
  },
  {
    ru: {},
    ke: {
      card: { borderWidth: 0.5, borderColor: '$silverV2Colors' },
      base: { shadowOpacity: 0.1 },
      spread: { shadowOpacity: 0.12 },
      float: { shadowOpacity: 0.2 },
    },
  },
);
