import { memo, type ReactElement } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

interface SceneProps {
  /** Keeps its identity until the screen must re-render. */
  readonly descriptor: { readonly render: () => ReactElement };
  readonly isShown: boolean;
}

/**
 * A navigator's screen. Covered screens are invisible and can't be pressed or focused. They keep their size: a list
 * with a width of 0 would render all of its rows, and again when it returns.
 */
export const Scene = memo(function Scene({ descriptor, isShown }: SceneProps) {
  return <View style={isShown ? styles.shown : styles.hidden}>{descriptor.render()}</View>;
});

const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;
// React Native's types don't have `visibility`.
const unseen = { visibility: 'hidden', zIndex: -1 } as ViewStyle;
const styles = StyleSheet.create({ shown: fill, hidden: { ...fill, ...unseen } });
