/*
 * Draws a page and leads through its elements by step number, counted from 1. The page attaches
 * the ref for each step; after a step or size change, an effect lets the page scroll, measures the
 * element in the next frame and stores its bounds, from which `Spotlight` is drawn. After the last
 * step, or on leaving early, the closing dialog takes its place.
 */
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';

import { OrbyThemeDefault } from '../../design-system/theme';
import { useStatusBarColor } from '../../providers/StatusBarProvider';
import { Spotlight } from './Spotlight';
import { TourEnd } from './TourEnd';

export interface Place {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

interface Stop {
  readonly text: string;
  /** Places the bubble above the element. */
  readonly isAbove?: boolean;
}

interface TourProps {
  readonly stops: readonly Stop[];
  /** Called for each step, to scroll its element into view. */
  readonly onStep?: (step: number) => void;
  /** Renders the page. The element of each step needs the ref for that step. */
  readonly children: (refOf: (step: number) => (view: HostInstance | null) => void) => ReactNode;
}

/**
 * Outside the range of steps, so `stops[step - 1]` is undefined and no spotlight is drawn.
 */
const FINISHED = 0;

/** Guides the member through a page, one element at a time. */
export function Tour({ stops, onStep, children }: TourProps) {
  const [step, setStep] = useState(1);
  const [place, setPlace] = useState<Place>();
  // Being a dependency of the effect, a new layout, such as after rotation, makes it measure
  // again.
  const [size, setSize] = useState({ width: 0, height: 0 });
  const page = useRef<HostInstance>(null);
  // One map for the component's lifetime. Refs change it without causing a render.
  const [targets] = useState(() => new Map<number, HostInstance | null>());
  useStatusBarColor('rgba(0,0,0,0.4)');

  // Each call returns a new ref callback, so on every render React passes null to the old one and
  // the view to the new one. Both happen before effects run, so the effect finds the view.
  const refOf = useCallback((at: number) => (view: HostInstance | null) => void targets.set(at, view), [targets]);

  useEffect(() => {
    if (step === FINISHED) return undefined;
    onStep?.(step);
    let isPast = false;
    // After the page has scrolled.
    const frame = requestAnimationFrame(() =>
      page.current?.measureInWindow((left, top) =>
        targets.get(step)?.measureInWindow((x, y, width, height) => {
          // Both measurements are relative to the window. An element at y 424 in a page that
          // starts at 24 gets y 400.
          if (!isPast) setPlace({ x: x - left, y: y - top, width, height });
        }),
      ),
    );
    return () => {
      // Cancelling the frame doesn't stop a measurement already requested, whose late result would
      // overwrite the next step's place.
      isPast = true;
      cancelAnimationFrame(frame);
    };
  }, [step, size, onStep, targets]);

  const stop = stops[step - 1];
  return (
    <View
      ref={page}
      collapsable={false}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      style={styles.page}
    >
      {children(refOf)}
      {stop && place && (
        <Spotlight
          {...stop}
          key={step}
          place={place}
          page={size}
          onNext={() => setStep(step === stops.length ? FINISHED : step + 1)}
          onLeave={() => setStep(FINISHED)}
        />
      )}
      {step === FINISHED && <TourEnd />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
});
