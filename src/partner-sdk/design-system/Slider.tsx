/*
 * Turns drags, arrow keys and screen reader actions into new values for one or more thumbs on a
 * track. The three inputs meet in `move`, which snaps and limits the wanted value and reports a
 * complete new array through `onValuesChange`. A thumb changes place once the parent passes that
 * array back as `values`. The track width, known after the first layout, converts finger distance
 * into value; the drag handler lives as long as its thumb and is given fresh props after each
 * render.
 */
import { useEffect, useState } from 'react';
import { type AccessibilityActionEvent, PanResponder, StyleSheet, View } from 'react-native';

import { OrbyThemeDefault } from './theme';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

export interface SliderProps {
  /** One value per thumb, in ascending order. */
  values: readonly number[];
  min?: number | undefined;
  max?: number | undefined;
  step?: number | undefined;
  onValuesChange?: ((values: number[]) => void) | undefined;
  accessibilityLabel?: string | undefined;
}

/** Slider with one or more thumbs, which can't pass each other. Controlled by `values`. */
export function Slider({
  values,
  min = 0,
  max = 10,
  step = 1,
  onValuesChange,
  accessibilityLabel = 'Valor',
}: SliderProps) {
  const [width, setWidth] = useState(0);
  // Percent along the track: with `min` 10 and `max` 30, the value 15 gives 100 * 5 / 20 = 25.
  const shareOf = (value: number) => (100 * (value - min)) / (max - min);

  // Steps are counted from `min`, not from zero: with `min` 1 and `step` 2, a wanted 4.2 becomes 1
  // + 2 * 2 = 5. Limiting comes after rounding, since rounding can overshoot: with 0 to 10 in
  // steps of 4, a wanted 10 rounds to 12 and is cut back to 10. Neighbouring thumbs serve as
  // limits too, so two thumbs may meet but not cross.
  const move = (thumb: number, to: number) => {
    const [lowest, highest] = [values[thumb - 1] ?? min, values[thumb + 1] ?? max];
    const value = Math.min(highest, Math.max(lowest, min + step * Math.round((to - min) / step)));
    // A drag fires many times within one step; the comparison keeps the parent from being called
    // when nothing changed.
    if (value !== values[thumb]) onValuesChange?.(values.map((old, at) => (at === thumb ? value : old)));
  };

  // A single thumb fills the track from its start. With several, the filled part runs from first
  // to last thumb: values 2 and 6 on 0 to 10 give left 20% and width 40%.
  const first = values.length > 1 ? shareOf(values[0] ?? min) : 0;
  const last = shareOf(values.at(-1) ?? min);
  return (
    <View style={styles.slider} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={styles.track}>
        <View style={[styles.chosen, { left: `${first}%`, width: `${last - first}%` }]} />
      </View>
      {values.map((value, thumb) => (
        <Thumb
          // oxlint-disable-next-line react/no-array-index-key -- a thumb is its place
          key={thumb}
          label={accessibilityLabel}
          value={value}
          min={min}
          max={max}
          step={step}
          share={shareOf(value)}
          valuePerPoint={width ? (max - min) / width : 0}
          onMove={(to) => move(thumb, to)}
        />
      ))}
    </View>
  );
}

interface ThumbProps {
  readonly label: string;
  readonly value: number;
  readonly min: number;
  readonly max: number;
  readonly step: number;
  /** Position on the track in percent. */
  readonly share: number;
  readonly valuePerPoint: number;
  readonly onMove: (to: number) => void;
}

function Thumb({ label, value, min, max, step, share, valuePerPoint, onMove }: ThumbProps) {
  const [drag] = useState(() => createDrag({ value, valuePerPoint, onMove }));
  // Runs after every render on purpose, as `onMove` closes over the current `values`. Without it,
  // a drag would keep working with the values and track width of the first render.
  useEffect(() => drag.adapt({ value, valuePerPoint, onMove }));

  const steps: Partial<Record<string, number>> = {
    ArrowRight: step,
    ArrowUp: step,
    increment: step,
    ArrowLeft: -step,
    ArrowDown: -step,
    decrement: -step,
  };
  // Other keys have no entry in `steps` and do nothing.
  const walk = (name: string) => {
    const by = steps[name];
    if (by) onMove(value + by);
  };
  return (
    <View
      {...drag.panHandlers}
      onKeyDown={({ nativeEvent }) => walk(nativeEvent.key)}
      accessible
      tabIndex={0}
      role="slider"
      aria-label={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) => walk(nativeEvent.actionName)}
      hitSlop={10}
      style={[styles.thumb, { left: `${share}%` }]}
    />
  );
}

type Surroundings = Pick<ThumbProps, 'value' | 'valuePerPoint' | 'onMove'>;

/** Handles dragging a thumb. Created once; `adapt` passes in the current props. */
function createDrag(first: Surroundings) {
  let around = first;
  // Value at the moment of touch. `dx` counts from there, not from the previous event, so adding
  // it to the current value would count the distance repeatedly. On a track 200 wide for 0 to 10,
  // starting at 4, a `dx` of 40 asks for 4 + 40 * 0.05 = 6.
  let start = 0;
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderGrant() {
      start = around.value;
    },
    onPanResponderMove: (_event, { dx }) => around.onMove(start + dx * around.valuePerPoint),
    // Refuses to give up the gesture when another responder, such as a surrounding scroll view,
    // asks for it.
    onPanResponderTerminationRequest: () => false,
  });
  return {
    panHandlers,
    adapt(to: Surroundings) {
      around = to;
    },
  };
}

const THUMB = 24;

const styles = StyleSheet.create({
  slider: { height: 44, justifyContent: 'center', marginHorizontal: THUMB / 2 },
  track: { height: 4, borderRadius: 4, backgroundColor: greys.grey2 },
  chosen: { position: 'absolute', height: 4, borderRadius: 4, backgroundColor: brands.primary },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderWidth: 2,
    borderColor: brands.primary,
    borderRadius: THUMB / 2,
    backgroundColor: greys.white,
  },
});
