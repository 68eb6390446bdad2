/*
 * Draws an icon in a coloured circle above an optional title and a subtitle, centred in the space
 * the parent leaves. The `size` prop picks the column's width, the circle, the icon and the
 * shadow, while the text styles are the same for both sizes. The circle's background and the
 * title's font come from the brand's part of the styles.
 */
import { View } from 'react-native';

import type { IconName } from '@/theme/icons/iconList';
import { withTheme } from '@/theme/withTheme';

import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';

/**
 * `as const` keeps the literal values, from which the `size` prop derives 'small' | 'default'.
 */
const SIZES = { SMALL: 'small', DEFAULT: 'default' } as const;

export interface ZOVNoPromotionsProps {
  /**
   * Text key, like `subtitle`. If it is undefined or empty, the title is left out and the subtitle
   * gets a margin of its own.
   */
  title?: string | undefined;
  subtitle: string;
  icon: IconName;
  size?: (typeof SIZES)[keyof typeof SIZES] | undefined;
}

/** Empty state of a list. */
export function ZOVNoPromotions({ title, subtitle, icon, size = SIZES.DEFAULT }: ZOVNoPromotionsProps) {
  const isSmall = size === SIZES.SMALL;
  return (
    <View style={styles.box}>
      <View style={isSmall ? styles.smallColumn : styles.column}>
        <View style={[styles.circle, isSmall ? styles.smallCircle : styles.largeCircle]}>
          <ZOVIcon name={icon} size={isSmall ? 46 : 65} style={styles.icon} />
          <View style={[styles.shadow, isSmall && styles.smallShadow]} />
        </View>
        {title ? <ZOVText v4 center textKey={title} style={styles.title} /> : null}
        <ZOVText v4 center textKey={subtitle} style={[styles.subtitle, !title && styles.alone]} />
      </View>
    </View>
  );
}
ZOVNoPromotions.SIZES = SIZES;

/**
 * Margins add up in this layout. Without a title the subtitle starts 16 below a small circle, but
 * 30 + 16 = 46 below a large one.
 */
const styles = withTheme(
  {
    box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
    column: { maxWidth: 240, alignItems: 'center' },
    smallColumn: { maxWidth: 200, alignItems: 'center' },
    circle: { borderRadius: 52, alignItems: 'center', justifyContent: 'center' },
    largeCircle: { width: 104, height: 104, marginBottom: 30 },
    smallCircle: { width: 80, height: 80 },
    icon: { color: '$iconsIdentificationReview' },
    shadow: {
      width: 40,
      height: 2.5,
      marginTop: 5,
      borderRadius: 10,
      opacity: 0.3,
      backgroundColor: '$iconsIdentificationReview',
    },
    smallShadow: { width: 30 },
    title: { lineHeight: 32, marginBottom: 10, color: '$leadV2Colors' },
    subtitle: { fontSize: 14, lineHeight: 20 },
    alone: { marginTop: 16 },
  },
  {
    ru: {
      circle: { backgroundColor: '$berylGreenV2Colors' },
      title: { fontSize: 22, fontFamily: '$MontserratSemiBoldV2Fonts' },
      subtitle: { color: '$gunPowderV2Colors' },
    },
    ke: {
      circle: { backgroundColor: '$regentStBlueV2Colors' },
      title: { fontSize: 24, fontFamily: '$primaryFontMediumV2Fonts' },
      subtitle: { color: '$darkGrayV2Colors' },
    },
  },
);
