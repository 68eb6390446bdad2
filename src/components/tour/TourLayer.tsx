import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getText } from '@/core/getText';
import { ModalWindow } from '@/platform/modal/ModalWindow';
import { Motion } from '@/platform/modal/Motion';
import { createStyles, styleValue } from '@/theme/createStyles';

import { useSpokenChange } from '../hooks/useSpokenChange';
import { Overlay, type OverlayProps } from './Overlay';

/** Position in the window, in points. */
export interface Place {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly hasMargins: boolean;
}

/** Larger than any window. */
const DARK = 3000;
const GAP = 16;
const FADE_MS = 250;
/** Height of the box until it is measured. */
const USUAL_HEIGHT = 150;
/**
 * Maximum height of the box as a share of the window, so that part of the highlighted section stays visible. Longer
 * texts scroll.
 */
const LARGEST_SHARE = 0.5;

interface TourLayerProps extends Required<Omit<OverlayProps, 'onMeasure'>> {
  place: Place;
}

/** Dark overlay with a cut-out for the highlighted section. */
export function TourLayer({ place, ...step }: TourLayerProps) {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const inset = place.hasMargins ? 8 : 0;
  const radius = place.hasMargins ? Number(styleValue('$defaultBorderRadiusV2Borders')) : 0;

  const top = Math.max(place.y, 0);
  const isAbove = top > window.height / 2;
  // Keeps space for the whole box, however large the section is.
  const [boxHeight, setBoxHeight] = useState(USUAL_HEIGHT);
  const room = Math.min(boxHeight, window.height * LARGEST_SHARE) + 2 * GAP + insets.bottom;
  const lowest = isAbove ? window.height : window.height - room;
  const bottom = Math.min(place.y + place.height, lowest);
  const { text } = step.currentStep;
  const texts = typeof text === 'object' ? [text.title, text.description] : [text];
  useSpokenChange(texts.map((one) => getText(one)).join('. '));

  return (
    <ModalWindow onRequestClose={step.handleStop} label={getText(texts[0])}>
      <Motion play="fadeIn" durationMs={FADE_MS} style={styles.fill}>
        <View
          style={[
            styles.dark,
            {
              top: top - DARK,
              left: place.x + inset - DARK,
              width: place.width - 2 * inset + 2 * DARK,
              height: bottom - top + 2 * DARK,
              borderRadius: DARK + radius,
            },
          ]}
        />
      </Motion>
      <View
        style={[
          styles.room,
          isAbove
            ? { top: insets.top + GAP, bottom: window.height - top + GAP, justifyContent: 'flex-end' }
            : { top: bottom + GAP, bottom: insets.bottom + GAP },
        ]}
      >
        {/* Stays mounted for the next step, so that the pressed button keeps the focus. */}
        <Motion play="fadeIn" durationMs={FADE_MS} style={styles.box}>
          <Overlay {...step} onMeasure={setBoxHeight} />
        </Motion>
      </View>
    </ModalWindow>
  );
}

const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;

const styles = {
  ...StyleSheet.create({ box: { flexShrink: 1 } }),
  ...createStyles({
    fill: { ...fill, overflow: 'hidden' },
    // The dark area is the border of an element whose inside is the cut-out.
    dark: { position: 'absolute', borderWidth: DARK, borderColor: '$tutorialBackDropColor' },
    room: { position: 'absolute', right: GAP, left: GAP, pointerEvents: 'box-none' },
  }),
};
