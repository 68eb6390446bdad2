/*
 * Draws placeholders while offers load: for each category a title bar at half the width and two
 * cards of the real card size. Taking the size from `DISCOUNT_CARD` keeps the placeholders in step
 * with the cards that replace them.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Bone, Skeleton } from '@/components/layout/Skeleton';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { DISCOUNT_CARD } from '../card/offerCardSize';

interface Props {
  /**
   * The category list passes 1 below existing rows and 2 when it has none yet.
   */
  readonly count?: number;
  /**
   * Applied after the list's own style, so it can override the padding and shrinking.
   */
  readonly style?: StyleProp<ViewStyle>;
}

/** Skeleton of categories: a title and a row of cards each. */
export const SkeletonOffers = memo(function SkeletonOffers({ count = 2, style }: Props) {
  return (
    <Skeleton style={[styles.list, style]}>
      {Array.from({ length: count }, (_, at) => (
        <View key={at} style={styles.category}>
          <Bone width="50%" height={24} />
          <View style={styles.row}>
            <Bone {...DISCOUNT_CARD} style={styles.card} />
            <Bone {...DISCOUNT_CARD} style={styles.card} />
          </View>
        </View>
      ))}
    </Skeleton>
  );
});

/**
 * The list may shrink below its content and then cuts it off, so a small space shows part of a
 * skeleton and does not overflow.
 */
const styles = createStyles({
  list: { flexShrink: 1, overflow: 'hidden', paddingHorizontal: PAGE_MARGIN },
  category: { gap: 16, paddingTop: 28 },
  row: { flexDirection: 'row', gap: 16 },
  card: { borderRadius: '$defaultBorderRadiusV2Borders' },
});
