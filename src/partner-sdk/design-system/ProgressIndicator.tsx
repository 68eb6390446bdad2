/*
 * Draws a progress bar that either fills to a share of its track or, when `indeterminate`, runs a
 * band of light across it without end. `percentOf` turns the values into the share, for the fill
 * as well as for the number given to screen readers. `Sweep` measures the track first, because its
 * path depends on the width.
 */
import { useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Loop } from '@/platform/loop/Loop';

import { OrbyThemeDefault } from './theme';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

export interface ProgressIndicatorProps {
  /**
   * Missing values count as 0 of 0, which gives an empty bar.
   */
  values?: { current: number; total: number } | undefined;
  /** Animates continuously instead of showing `values`. */
  indeterminate?: boolean | undefined;
  /**
   * Applies to the fill or to each segment of the moving band, not to the track.
   */
  style?: StyleProp<ViewStyle>;
}

/** Returns a percentage between 0 and 100. */
export const percentOf = (current = 0, total = 0) => (total > 0 ? Math.min(100, (100 * current) / total) : 0);

export const ProgressIndicator = ({ values, indeterminate = false, style }: ProgressIndicatorProps) => {
  const percent = percentOf(values?.current, values?.total);
  // The value is left out while indeterminate, since there's no known progress to announce.
  return (
    <View
      role="progressbar"
      aria-label="Progresso"
      aria-valuenow={indeterminate ? undefined : percent}
      style={styles.track}
    >
      {indeterminate ? <Sweep style={style} /> : <View style={[styles.fill, { width: `${percent}%` }, style]} />}
    </View>
  );
};

/**
 * Opacities that rise and fall evenly: 0.1 at index 0, 1 at index 9 and 0.1 again at index 18. The
 * band thus fades out at both ends.
 */
const TENTHS = Array.from({ length: 19 }, (_, at) => (10 - Math.abs(9 - at)) / 10);

function Sweep({ style }: Pick<ProgressIndicatorProps, 'style'>) {
  // 0 until the first layout, so the band has no distance to travel before then.
  const [width, setWidth] = useState(0);
  // A width of 300 moves the band from -300 to 300, so it enters and leaves outside the track,
  // which clips it. The memo keeps the same object until the width changes.
  const round = useMemo(() => ({ durationMs: 3000, x: [-width, width] }), [width]);
  return (
    <View style={StyleSheet.absoluteFill} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Loop round={round} style={styles.sweep}>
        {TENTHS.map((opacity, at) => (
          // oxlint-disable-next-line react/no-array-index-key -- a segment is its place
          <View key={at} style={[styles.segment, { opacity }, style]} />
        ))}
      </Loop>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 4, overflow: 'hidden', borderRadius: 4, backgroundColor: greys.grey2 },
  fill: { height: 4, borderRadius: 4, backgroundColor: brands.primary },
  sweep: { width: 94, height: 4, flexDirection: 'row' },
  segment: { width: '10%', height: 4, backgroundColor: brands.primary },
});
