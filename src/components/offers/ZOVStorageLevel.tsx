/*
 * Shows the availability caption of a product, six small bars and, on request, the level in words.
 * The level is looked up in one table for the number of bars and the text, and in a style sheet
 * for the colour. Layout comes from a base style to which each brand adds its own details.
 */
import { View } from 'react-native';

import { ZOVStorageLevelEnum } from '@/core/enums/ZOVStorageLevelEnum';
import { createStyles } from '@/theme/createStyles';
import { withTheme } from '@/theme/withTheme';

import { ZOVText } from '../text/ZOVText';

interface Props {
  /** A `ZOVStorageLevelEnum`. For any other value only the caption is shown. */
  level: string;
  /** Places caption and bars side by side instead of below each other. */
  row?: boolean;
  hasLabel?: boolean;
}

/**
 * Counted from 1, so that `bar <= filled` colours exactly `filled` bars: for a medium stock, 1 to
 * 4 are coloured while 5 and 6 keep the base colour.
 */
const BARS = [1, 2, 3, 4, 5, 6];

/**
 * Needs the same keys as `levels`. The cast where a bar picks its colour keeps the compiler from
 * noticing a level that is missing here, and its bars would all look empty.
 */
const colors = createStyles({
  [ZOVStorageLevelEnum.LOW]: { backgroundColor: '$storageLevelLow' },
  [ZOVStorageLevelEnum.MEDIUM]: { backgroundColor: '$storageLevelMedium' },
  [ZOVStorageLevelEnum.HIGH]: { backgroundColor: '$storageLevelHigh' },
});

/**
 * Partial, because `level` is any string: the type makes callers handle a level without an entry.
 */
const levels: Partial<Record<string, { readonly filled: number; readonly label: string }>> = {
  [ZOVStorageLevelEnum.LOW]: { filled: 2, label: 'stock-status:low' },
  [ZOVStorageLevelEnum.MEDIUM]: { filled: 4, label: 'stock-status:medium' },
  [ZOVStorageLevelEnum.HIGH]: { filled: 6, label: 'stock-status:high' },
};

/** Stock of a product in a store. */
export function ZOVStorageLevel({ level, row = false, hasLabel = false }: Props) {
  // Undefined for an unknown level, which drops the bars and leaves the label without a text key.
  const known = levels[level];
  return (
    <View style={row ? styles.row : styles.column}>
      <ZOVText v4 textKey="promotion:availability" style={styles.caption} />
      {known && (
        <View style={styles.bars}>
          {BARS.map((bar) => (
            <View key={bar} style={[styles.bar, bar <= known.filled && colors[level as keyof typeof colors]]} />
          ))}
        </View>
      )}
      {hasLabel && <ZOVText v4 textKey={known?.label} style={styles.label} />}
    </View>
  );
}

/**
 * A bar takes 7 points of width, 4 plus a margin of 1.5 on both sides, so the six need 42.
 */
const styles = withTheme(
  {
    row: { flexDirection: 'row', alignItems: 'center' },
    column: { height: 35, alignItems: 'center', justifyContent: 'space-between' },
    caption: { marginRight: 3, fontSize: 12, letterSpacing: -0.2 },
    bars: { flexDirection: 'row' },
    bar: { width: 4, height: 12, margin: 1.5, backgroundColor: '$myDiscountDot' },
    label: { marginLeft: 4, fontSize: 12 },
  },
  {
    // A quarter of the brand's small radius.
    ru: { bar: { borderRadius: 0.75 }, label: { fontFamily: '$primaryFontMediumV2Fonts', color: '$leadV2Colors' } },
    ke: {
      bar: { borderRadius: 0.5 },
      caption: { color: '$mediumGrayV2Colors' },
      label: { color: '$darkGrayV2Colors' },
    },
  },
);
