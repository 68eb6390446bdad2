/*
 * Draws a row of steps, each with a sign above its name and a bar leading to the next.
 * `currentStep` splits the row into steps done, the current one and those ahead; `currentStatus`
 * affects the current one alone. Sign, bar colour and spoken label all follow from that split, so
 * they can't contradict each other. Without a numeric `currentStep`, signs and bars are left out
 * and just the names remain.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';

import { Icon, type IconName } from './icons/Icon';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';

const { greys, status } = OrbyThemeDefault.colorsOrby;

export interface StepperProps extends Omit<ViewProps, 'children'> {
  /**
   * An empty entry still takes up a place and counts as a step; it merely has no name.
   */
  array: readonly ({ readonly name?: string | undefined } | null | undefined)[];
  /** Starts at 1. */
  currentStep?: number | string | undefined;
  /**
   * `success` has no entry in `signs` and gets the `done` sign through the fallback, as does a
   * status not listed there.
   */
  currentStatus?: 'info' | 'success' | 'warn' | 'error' | (string & {}) | undefined;
  /** Width of each step. */
  containerWidth?: number | undefined;
}

interface Sign {
  readonly source: IconName;
  readonly color: string;
  /**
   * Spoken after the step's name, since the icon alone would tell a screen reader user nothing.
   */
  readonly says: string;
}
const done: Sign = { source: 'check-circle', color: status.success, says: 'concluído' };
const signs: Partial<Record<string, Sign>> = {
  info: { source: 'info-circle', color: greys.grey5, says: 'em andamento' },
  warn: { source: 'exclamation-triangle', color: status.caution, says: 'atenção' },
  error: { source: 'times-circle', color: status.error, says: 'com problema' },
};

/** Length of the bar between two steps, as a share of a step's width. */
const BAR_SHARE = 0.42;

/** Progress through named steps. */
export function Stepper({
  array,
  currentStep,
  currentStatus = 'success',
  containerWidth,
  style,
  ...others
}: StepperProps) {
  // Converts to a zero-based index. A missing step becomes `NaN`, for which every comparison in
  // `signOf` is false.
  const current = Number(currentStep) - 1;
  // With `currentStep` 2, index 0 is done, index 1 shows the status and index 2 gets no sign,
  // hence a plain disc. A `currentStep` one past the last step marks the whole row as done.
  const signOf = (at: number) => (at < current ? done : at === current ? (signs[currentStatus] ?? done) : undefined);
  // A `containerWidth` of 100 gives a bar of 42, shifted left by 21 so that its middle lies on the
  // border between two steps. Without a width, the fixed 26 and -13 from the styles apply.
  const barWidth = containerWidth && containerWidth * BAR_SHARE;
  return (
    <View style={styles.block}>
      <View {...others} style={[styles.row, style]}>
        {array.map((step, at) => {
          const name = step?.name;
          const sign = signOf(at);
          return (
            <View
              // oxlint-disable-next-line react/no-array-index-key -- a step is its place
              key={at}
              accessible
              aria-label={[name, sign?.says].filter(Boolean).join(', ')}
              role="img"
              style={[styles.step, containerWidth ? { width: containerWidth } : undefined]}
            >
              {!Number.isNaN(current) && (
                <View style={styles.signs}>
                  {sign ? <Icon source={sign.source} size={32} color={sign.color} /> : <View style={styles.ahead} />}
                  {at < array.length - 1 && (
                    <View
                      style={[
                        styles.bar,
                        barWidth ? { width: barWidth, marginLeft: -barWidth / 2 } : undefined,
                        at < current && styles.barOfDone,
                      ]}
                    />
                  )}
                </View>
              )}
              <View style={styles.caption}>
                <Text
                  align="center"
                  colorName="grey5"
                  numberOfLines={3}
                  maxFontSizeMultiplier={maxFontScale.label}
                  style={styles.name}
                >
                  {name}
                </Text>
              </View>
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The bar's `top` of 14 centres its height of 4 on the signs, which are 32 high: (32 - 4) / 2.
 * Change these three sizes together.
 */
const styles = StyleSheet.create({
  block: { width: '100%', minWidth: '70%', marginTop: 8 },
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-evenly' },
  step: { minWidth: 70, flexShrink: 1, alignItems: 'center' },
  signs: { width: '100%', alignItems: 'center', marginBottom: 5 },
  ahead: { width: 32, height: 32, borderRadius: 16, backgroundColor: greys.grey2 },
  // Centred between two steps.
  bar: {
    position: 'absolute',
    top: 14,
    left: '100%',
    width: 26,
    height: 4,
    marginLeft: -13,
    backgroundColor: greys.grey2,
  },
  barOfDone: { backgroundColor: status.success },
  caption: { width: 76, minHeight: 32, alignItems: 'center' },
  name: { fontSize: 11, lineHeight: 16 },
});
