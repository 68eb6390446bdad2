import type { ComponentProps, ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { screenOf, type ScreenOfIndex } from '../screenOf';

/** A screen with a component below it, rather than over it. */
export function withFooter(name: ScreenOfIndex, Foot: ComponentType) {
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
