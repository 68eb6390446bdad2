/*
 * Looks a screen up by its index name and renders it in a column above a foot component.
 */
import type { ComponentProps, ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { screenOf, type ScreenOfIndex } from '../screenOf';

/** A screen that ends above what stands at its foot. */
export function withFoot(name: ScreenOfIndex, Foot: ComponentType) {
  // Looked up once per call, outside the component, so that the screen's type stays stable between
  // renders.
  const Screen = screenOf(name);
  return function ScreenWithFoot(props: ComponentProps<typeof Screen>) {
    return (
      <View style={styles.fill}>
        <View style={styles.fill}>
          <Screen {...props} />
        </View>
        <Foot />
      </View>
    );
  };
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
