/*
 * Draws one category as a card with a discount badge above its picture and name. The card only
 * displays its props; pressing and the spoken label belong to the caller, which builds that label
 * with the same `upTo` text as the badge.
 */
import { Dimensions, View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { withTheme } from '@/theme/withTheme';

interface CardProps {
  imageUrl: string;
  categoryName: string;
  /** Highest discount in the category, in per cent. */
  promoValue: number;
}

/**
 * Joins two texts without a separator, so a space between them has to be part of one of the texts.
 */
export const upTo = (discount: number) => getText('common:up-to') + getText('common:discount:off', { discount });

/** Category with its highest discount. */
export function CategoryDiscountCard({ imageUrl, categoryName, promoValue }: CardProps) {
  const { width, fontScale } = Dimensions.get('window');
  // Measures the width in units of the font size: 360 at a font scale of 1.2 leaves 300 and counts
  // as narrow, while 360 at scale 1 does not. Exactly 320 is narrow too, and the name then shrinks
  // from 14 to 12.
  const isNarrow = width / fontScale <= 320;
  return (
    <ZOVCard base style={styles.card}>
      <View style={styles.badge}>
        <ZOVText v4 bold maxFontSizeMultiplier={maxFontScale.line} textKey={upTo(promoValue)} style={styles.discount} />
      </View>
      <View style={styles.content}>
        <ZOVImage source={{ uri: imageUrl }} resizeMode="contain" style={styles.picture} />
        <ZOVText
          v4
          semiBold
          center
          numberOfLines={2}
          maxFontSizeMultiplier={maxFontScale.word}
          textKey={categoryName}
          style={[styles.name, isNarrow && styles.smallName]}
        />
      </View>
    </ZOVCard>
  );
}

/**
 * The first object holds the common styles, the second what differs by brand. The height of 185 is
 * repeated by the placeholder in the guided purchase section; change both together, or the grid
 * jumps when the cards arrive.
 */
const styles = withTheme(
  {
    card: { height: 185, padding: 12 },
    badge: {
      alignSelf: 'flex-start',
      height: 20,
      justifyContent: 'center',
      paddingHorizontal: 8,
      backgroundColor: '$secondaryColorV2Colors',
    },
    discount: { fontSize: 11, lineHeight: 14 },
    content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
    picture: { width: 80, height: 80 },
    name: { fontSize: 14, lineHeight: 18, color: '$graphiteV2Colors' },
    smallName: { fontSize: 12 },
  },
  {
    ru: { badge: { borderRadius: 10 }, discount: { color: '$graphiteV2Colors' } },
    ke: { badge: { borderRadius: 4 }, discount: { fontSize: 12, color: '$tertiaryFontColor' } },
  },
);
