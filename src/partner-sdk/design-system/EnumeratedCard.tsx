/*
 * Draws one step of a list as a grey card with its number in a yellow circle above a description.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ValuePx } from '../utils/ValuePx';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

/**
 * With `isJsx`, `description` must be a component, not an element, and is rendered without props.
 * The card keeps both fields together in `step`, so that testing `isJsx` also tells TypeScript
 * which kind of description it has.
 */
export type IEnumeratedCard = { number?: number | string | undefined } & (
  | { isJsx?: false | undefined; description?: ReactNode }
  | { isJsx: true; description: ComponentType }
);

/** Numbered step. The cards of a row stretch to the tallest, since three lines exceed the minimum height. */
export const EnumeratedCard = ({ number, ...step }: IEnumeratedCard) => (
  <View style={styles.card}>
    <View style={styles.circle}>
      <Text bold type="cap1" colorName="secondary">
        {number}
      </Text>
    </View>
    {step.isJsx ? (
      <step.description />
    ) : (
      <Text align="center" numberOfLines={3}>
        {step.description}
      </Text>
    )}
  </View>
);

/**
 * Of the minimum height of 124, the padding takes 32 and the circle with its margin another 32,
 * which leaves 60 for the description before the card grows.
 */
const styles = StyleSheet.create({
  card: {
    maxWidth: ValuePx(220),
    minHeight: ValuePx(124),
    alignItems: 'center',
    padding: ValuePx(16),
    borderRadius: ValuePx(8),
    backgroundColor: greys.grey1,
  },
  circle: {
    width: ValuePx(26),
    height: ValuePx(26),
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: ValuePx(6),
    borderRadius: ValuePx(26),
    backgroundColor: brands.yellow,
  },
});
