/*
 * Draws the position in the carousel as dots, hidden from screen readers because they are mere
 * decoration.
 */
import { View } from 'react-native';

import { createStyles } from '@/theme/createStyles';

/** One dot per banner; none for a single banner. */
export const ZOVCarouselBannerDots = ({ total, activeIndex }: { total: number; activeIndex: number }) => (
  <View aria-hidden style={styles.row}>
    {total > 1 &&
      Array.from({ length: total }, (_, index) => (
        <View key={index} style={[styles.dot, index === activeIndex && styles.active]} />
      ))}
  </View>
);

/**
 * The active dot is 12 wide instead of 4, so with margins five dots take 4 * 8 + 16 = 48.
 */
const styles = createStyles({
  row: { flexDirection: 'row', justifyContent: 'center', marginTop: 8 },
  dot: { width: 4, height: 4, margin: 2, borderRadius: 2, backgroundColor: '$lightGrayV2Colors' },
  active: { width: 12, backgroundColor: '$leadV2Colors' },
});
