/*
 * Draws the middle band of a camera mask as a row. The window has the fixed size of the mask, and
 * the two side columns share the remaining width equally, which centres it. The frame's lines and
 * corners are positioned absolutely inside the window, so they take no room from it.
 */
import { View } from 'react-native';

import type { Rect } from '@/platform/camera/camera';
import { createStyles } from '@/theme/createStyles';

/** Clear, framed window of a camera mask, between two dimmed columns. */
export const CameraMaskSection = ({ mask }: { mask: Pick<Rect, 'width' | 'height'> }) => (
  <View style={styles.row}>
    <View style={styles.side} />
    <View style={{ width: mask.width, height: mask.height }}>
      <View style={[styles.line, styles.top]} />
      <View style={[styles.line, styles.bottom]} />
      <View style={[styles.corner, styles.topLeft]} />
      <View style={[styles.corner, styles.topRight]} />
      <View style={[styles.corner, styles.bottomLeft]} />
      <View style={[styles.corner, styles.bottomRight]} />
    </View>
    <View style={styles.side} />
  </View>
);

/**
 * In a row 300 points wide, a mask of 200 leaves 50 for each `side`. The lines span the whole top
 * and bottom edges, while the left and right edges are drawn only by the corners, 35 points from
 * each end.
 */
const styles = createStyles({
  row: { flexDirection: 'row' },
  side: { flex: 1, backgroundColor: '$opacityBlackColor' },
  line: { position: 'absolute', left: 0, right: 0, height: 2, backgroundColor: '$tertiaryFontColor' },
  top: { top: 0 },
  bottom: { bottom: 0 },
  corner: { position: 'absolute', width: 35, height: 35, borderColor: '$tertiaryFontColor' },
  topLeft: { top: 0, left: 0, borderTopWidth: 2, borderLeftWidth: 2 },
  topRight: { top: 0, right: 0, borderTopWidth: 2, borderRightWidth: 2 },
  bottomLeft: { bottom: 0, left: 0, borderBottomWidth: 2, borderLeftWidth: 2 },
  bottomRight: { bottom: 0, right: 0, borderBottomWidth: 2, borderRightWidth: 2 },
});
