import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** In a browser the keyboard must not reach what can't be seen. */
export function setInert(view: object | null, isInert: boolean) {
  if (view && 'inert' in view) view.inert = isInert;
}

interface Props {
  readonly isCovered: boolean;
  readonly children: ReactNode;
}

/** Fills its place. While something lies over it, neither the keyboard nor a screen reader gets there. */
export const Coverable = ({ isCovered, children }: Props) => (
  <View ref={(view) => setInert(view, isCovered)} aria-hidden={isCovered} style={styles.fill}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
