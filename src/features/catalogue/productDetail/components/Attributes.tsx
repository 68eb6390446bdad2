/*
 * Renders the product's volume as a small bordered badge, or nothing when the attributes or the
 * volume are missing or empty.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import type { ProductFields } from '@/core/models/CategoryProduct';
import { createStyles } from '@/theme/createStyles';

import { noStyles, type ProductDetailStyles } from './productDetailStyles';

interface Props {
  readonly attributes: ProductFields['attributes'];
  /**
   * Overrides from the page. They come second in each style array, so they win over the badge's
   * own values.
   */
  readonly style?: ProductDetailStyles;
}

/** Volume, shown in the corner of the picture. */
export const Attributes = ({ attributes, style = noStyles }: Props) =>
  attributes?.volume ? (
    <View style={[styles.badge, style.attributeCardContainer]}>
      <ZOVText v4 bold textKey={attributes.volume} style={[styles.text, style.attributeText]} />
    </View>
  ) : null;

/**
 * Absolute position takes the badge out of the layout, so it covers the parent's content and moves
 * nothing.
 */
const styles = createStyles({
  badge: {
    position: 'absolute',
    top: 16,
    left: 16,
    zIndex: 1,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: '$lightGrayV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  text: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
});
