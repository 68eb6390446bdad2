import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Makes a covered view unreachable by keyboard in browsers. */
export function setInert(view: object | null, isInert: boolean) {
  if (view && 'inert' in view) view.inert = isInert;
}

interface Props {
  readonly isCovered: boolean;
  readonly children: ReactNode;
}

/** Fills its container. While covered, its content is unreachable for keyboard and screen readers. */
export const Coverable = ({ isCovered, children }: Props) => (
  <View ref={(view) => setInert(view, isCovered)} aria-hidden={isCovered} style={styles.fill}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
