/*
 * Draws a row of dots that marks the current page of a pager. It holds no state: the parent passes
 * page and count, and may replace the dot with a component of its own.
 */
import type { ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { createStyles } from '@/theme/createStyles';

interface DotProps {
  active: boolean;
  dotStyle: StyleProp<ViewStyle>;
  activeDotStyle: StyleProp<ViewStyle>;
}

export interface ZOVDotsPaginationProps {
  /**
   * Counted from 0. An index outside 0 to `total - 1` marks no dot.
   */
  index: number;
  total: number;
  activeDotStyle?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
  /**
   * Gets both styles unmerged and has to apply them itself.
   */
  DotComponent?: ComponentType<DotProps> | undefined;
}

/** One dot per page, if there are several. Without pages the row keeps its height. */
export const ZOVDotsPagination = ({
  index,
  total,
  activeDotStyle,
  dotStyle,
  DotComponent = Dot,
}: ZOVDotsPaginationProps) => (
  <View aria-hidden style={[styles.row, !total && styles.empty]}>
    {total > 1 &&
      Array.from({ length: total }, (_, at) => (
        <DotComponent key={at} active={at === index} dotStyle={dotStyle} activeDotStyle={activeDotStyle} />
      ))}
  </View>
);

/**
 * Later styles win: `activeDotStyle` over the built-in active look, and that over `dotStyle`.
 */
const Dot = ({ active, dotStyle, activeDotStyle }: DotProps) => (
  <View style={[styles.dot, dotStyle, active && [styles.active, activeDotStyle]]} />
);

/**
 * With its margins a plain dot takes 16 across, the active one 30.
 */
const styles = createStyles({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginHorizontal: 12 },
  empty: { paddingVertical: 24 },
  dot: {
    width: 8,
    height: 8,
    marginHorizontal: 4,
    marginBottom: 3,
    borderRadius: 4,
    backgroundColor: '$whiteLineSeparator',
  },
  active: { width: 22, backgroundColor: '$primaryAccent' },
});
