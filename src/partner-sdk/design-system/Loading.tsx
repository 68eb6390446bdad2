import { StyleSheet, View } from 'react-native';

import { Loop } from '@/platform/loop/Loop';
import type { Round } from '@/platform/loop/Loop';

import { OrbyThemeDefault } from './theme';

const { brands } = OrbyThemeDefault.colorsOrby;
const colors = [brands.pink, brands.green, brands.purple, brands.primary, brands.yellow];

const STEPS = 75;
/** Distance in points that each half of a stick moves towards the other. */
const REACH = 12.5;

/** Animation of one half of a stick. Each stick starts a fifth of a round after the previous one. */
function wave(reach: number, stick: number): Round {
  const curve = Array.from({ length: STEPS }, (_, step) => reach * Math.abs(Math.cos((Math.PI * step) / (STEPS - 1))));
  const lag = (STEPS / colors.length) * stick;
  const turned = [...curve.slice(STEPS - lag), ...curve.slice(0, STEPS - lag)];
  // Starts at the last point, so that the loop has no jump.
  return { durationMs: 1200, isSlowAtFirst: true, y: [turned.at(-1) ?? 0, ...turned] };
}

const sticks = colors.map((color, stick) => ({ color, upper: wave(REACH, stick), lower: wave(-REACH, stick) }));

/** The programme's loading indicator: five sticks that grow and shrink in a wave. */
export const Loading = ({ label = 'Carregando' }: { readonly label?: string }) => (
  <View role="progressbar" aria-label={label} style={styles.row}>
    {sticks.map(({ color, upper, lower }) => (
      <View key={color} style={styles.stick}>
        <Loop round={upper} style={[styles.upper, { backgroundColor: color }]} />
        <Loop round={lower} style={[styles.lower, { backgroundColor: color }]} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  stick: { width: 10, height: 60, marginHorizontal: 5 },
  upper: { height: 30, borderTopLeftRadius: 5, borderTopRightRadius: 5 },
  lower: { height: 30, borderBottomLeftRadius: 5, borderBottomRightRadius: 5 },
});
