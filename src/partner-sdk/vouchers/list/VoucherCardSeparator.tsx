/*
 * Builds a single vector path of small rectangles once, when the module loads, and shows it in a
 * full-width box that hides the overflow.
 */
import { StyleSheet, View } from 'react-native';

import { Vector } from '@/platform/vector/Vector';

import { OrbyThemeDefault } from '../../design-system/theme';

const [DASHES, DASH, STEP, HEIGHT] = [77, 4, 6, 2];
const WIDTH = DASHES * STEP;
/**
 * The first dash is "M1 0h4v2h-4z", from 1 to 5. The next starts at 7, and the last ends at 461 of
 * 462.
 */
const path = Array.from({ length: DASHES }, (_, at) => `M${at * STEP + 1} 0h${DASH}v${HEIGHT}h-${DASH}z`).join('');

/** Dashed line, drawn at a fixed width and clipped. */
export const VoucherCardSeparator = () => (
  <View style={styles.line}>
    <Vector
      markup={`<path d="${path}"/>`}
      grid={[WIDTH, HEIGHT]}
      fill={OrbyThemeDefault.colorsOrby.greys.grey2}
      width={WIDTH}
      height={HEIGHT}
    />
  </View>
);

const styles = StyleSheet.create({ line: { width: '100%', height: HEIGHT, overflow: 'hidden' } });
