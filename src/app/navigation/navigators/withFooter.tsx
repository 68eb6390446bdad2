import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

/** A screen with a component below it, rather than over it. */
export function withFooter<P extends object>(Screen: ComponentType<P>, Foot: ComponentType) {
  return function ScreenWithFoot(props: P) {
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
