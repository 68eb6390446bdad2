/*
 * Darkens everything but one element of the page and places a bubble with text and two buttons
 * beside it. The bounds come from `Tour`, already relative to the page. The bubble is drawn once
 * with height 0, reports its real height through `onLayout`, and is then placed again so that it
 * stays within the page. `Tour` gives each step its own key, so this measuring starts afresh every
 * time.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Motion } from '@/platform/modal/Motion';

import { Button } from '../../design-system/Button';
import { Text } from '../../design-system/Text';
import { OrbyThemeDefault } from '../../design-system/theme';
import { ValuePx } from '../../utils/ValuePx';
import { getBubblePosition } from './getBubblePosition';
import type { Place } from './Tour';

interface SpotlightProps {
  readonly text: string;
  /**
   * When left out, the bubble stands below the element and its arrow points up.
   */
  readonly isAbove?: boolean | undefined;
  /** Bounds of the explained element, relative to the page. */
  readonly place: Place;
  readonly page: { readonly width: number; readonly height: number };
  readonly onNext: () => void;
  readonly onLeave: () => void;
}

const ARROW = { width: 20, height: 12 };
const MARGIN = 16;

/** Dims the page around an element and explains it in a speech bubble. */
export function Spotlight({ text, isAbove = false, place, page, onNext, onLeave }: SpotlightProps) {
  const width = Math.min(ValuePx(310), page.width - 2 * MARGIN);
  const left = (page.width - width) / 2;
  // Left edge of the arrow within the bubble that puts its tip under the element's centre. For a
  // bubble 310 wide on a page of 360, `left` is 25; an element at x 0 with width 90 gives 0 + 45 -
  // 25 - 10 = 10.
  const middle = place.x + place.width / 2 - left - ARROW.width / 2;
  // Keeps the arrow at least 8 from either side, clear of the box's rounded corners. In a bubble
  // 310 wide it ranges from 8 to 282, so an element far to the side gets an arrow that is slightly
  // off its centre.
  const arrow = { marginLeft: Math.max(8, Math.min(middle, width - ARROW.width - 8)) };
  const end = place.y + place.height;
  // At 0 the lower limit is the full page height, so the first position may run over the edge
  // until the layout is known.
  const [height, setHeight] = useState(0);
  const where = getBubblePosition({ place, pageHeight: page.height, height, isAbove });

  // Four strips leave the element itself uncovered. The side strips span just the element's
  // height, since overlapping translucent strips would look darker. `Math.max` prevents negative
  // sizes when the element starts outside the page.
  return (
    <>
      <View style={[styles.dim, { top: 0, left: 0, right: 0, height: Math.max(0, place.y) }]} />
      <View style={[styles.dim, { top: end, left: 0, right: 0, bottom: 0 }]} />
      <View style={[styles.dim, { top: place.y, left: 0, width: Math.max(0, place.x), height: place.height }]} />
      <View style={[styles.dim, { top: place.y, left: place.x + place.width, right: 0, height: place.height }]} />
      <Motion
        play="fadeIn"
        onLayout={({ nativeEvent: { layout } }) => setHeight(layout.height)}
        style={[styles.bubble, { width, left }, where]}
      >
        {!isAbove && <View style={[styles.arrow, styles.up, arrow]} />}
        <View style={styles.box}>
          <Text type="body2" colorName="secondary" aria-live="polite">
            {text}
          </Text>
          <View style={styles.buttons}>
            <Button small text="Próximo" buttonBackgroundColor="primaryLight" onPress={onNext} style={styles.next} />
            <Button small text="Sair do Tutorial" onPress={onLeave} style={styles.leave} />
          </View>
        </View>
        {isAbove && <View style={[styles.arrow, styles.down, arrow]} />}
      </Motion>
    </>
  );
}

/**
 * Shared by box and arrow so that they look like one shape.
 */
const { lightDefault } = OrbyThemeDefault.colorsOrby.backgrounds;

const styles = StyleSheet.create({
  dim: { position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  bubble: { position: 'absolute' },
  box: { gap: 16, padding: 16, borderRadius: 8, backgroundColor: lightDefault },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  next: { width: 'auto', flexGrow: 1, flexBasis: 0, borderRadius: 16 },
  leave: { width: 'auto', flexGrow: 1, flexBasis: 0, backgroundColor: 'transparent' },
  // A triangle drawn with borders.
  arrow: {
    width: 0,
    height: 0,
    borderLeftWidth: ARROW.width / 2,
    borderRightWidth: ARROW.width / 2,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  up: { borderBottomWidth: ARROW.height, borderBottomColor: lightDefault },
  down: { borderTopWidth: ARROW.height, borderTopColor: lightDefault },
});
