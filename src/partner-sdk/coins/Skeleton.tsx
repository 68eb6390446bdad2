/*
 * Draws a grey box in which a translucent band runs through a series of positions in a loop. The
 * box fills its parent and measures itself, and the positions are scaled to that width.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loop } from '@/platform/loop/Loop';

import { OrbyThemeDefault } from '../design-system/theme';

const { greys } = OrbyThemeDefault.colorsOrby;
const STEPS = 24;
const DURATION_MS = 700;

/** Positions from -1 to 1 with easing at both ends. */
const positions = Array.from({ length: STEPS + 1 }, (_, step) => -Math.cos((Math.PI * step) / STEPS));

interface SkeletonProps {
  readonly duration?: number;
}

/** Placeholder for a value that is loading. */
export function Skeleton({ duration = DURATION_MS }: SkeletonProps) {
  const [width, setWidth] = useState(0);
  // At a width of 200, step 0 gives -200, step 12 about 0 and step 24 gives 200. The memo keeps
  // the same object until the duration or the width changes.
  const round = useMemo(() => ({ durationMs: duration, x: positions.map((part) => part * width) }), [duration, width]);
  return (
    <View style={styles.box} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Loop round={round} style={styles.band} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', height: '100%', overflow: 'hidden', borderRadius: 4, backgroundColor: greys.grey2 },
  band: { width: '40%', height: '100%', backgroundColor: greys.grey1, opacity: 0.2 },
});
