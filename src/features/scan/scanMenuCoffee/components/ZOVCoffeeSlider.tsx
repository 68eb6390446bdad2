/*
 * Shows one category of the coffee menu: a heading, a row of product cards that scrolls sideways,
 * and a divider. Its props are those the tab navigation passes to its section component, so the
 * two must change together. The combo flag is only passed on to the cards.
 */
import { ScrollView, View } from 'react-native';

import { ZOVSectionDivider } from '@/components/layout/ZOVSectionDivider';
import { ZOVText } from '@/components/text/ZOVText';
import type { MenuCoffeeProduct } from '@/core/models/MenuCoffeeProduct';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { ZOVCoffeeCardProduct } from './ZOVCoffeeCardProduct';

interface Props {
  readonly category: string;
  readonly data: readonly MenuCoffeeProduct[];
  readonly combo: boolean;
}

/**
 * Every card of the category is rendered at once, without recycling. The product ids serve as keys
 * and so must be unique within a category.
 */
export const ZOVCoffeeSlider = ({ category, data, combo }: Props) => (
  <View>
    <ZOVText
      v4
      semiBold
      uppercase
      numberOfLines={2}
      accessibilityRole="header"
      textKey={category}
      style={styles.heading}
    />
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {data.map((product) => (
        <ZOVCoffeeCardProduct key={product.id} product={product} combo={combo} />
      ))}
    </ScrollView>
    <ZOVSectionDivider margin={PAGE_MARGIN} />
  </View>
);

/**
 * The row's side padding belongs to the scrolled content: the first card lines up with the
 * heading, yet cards can slide to the screen's edge.
 */
const styles = createStyles({
  heading: {
    paddingHorizontal: PAGE_MARGIN,
    paddingTop: 4,
    paddingBottom: 12,
    fontSize: 16,
    lineHeight: 24,
    color: '$graphiteV2Colors',
  },
  row: { gap: 12, paddingHorizontal: PAGE_MARGIN, paddingTop: 2, paddingBottom: 20 },
});
