import { memo, type ReactElement } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

interface SceneProps {
  /** Stays the same object until the screen must be drawn anew. */
  readonly descriptor: { readonly render: () => ReactElement };
  readonly isShown: boolean;
}

/**
 * One screen of a navigator. Those behind can't be seen, pressed or focused. They keep their size: a list that measures a
 * width of 0 draws all of its rows, and again when it comes back.
 */
export const Scene = memo(function Scene({ descriptor, isShown }: SceneProps) {
  return <View style={isShown ? styles.shown : styles.hidden}>{descriptor.render()}</View>;
});

const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;
// React Native's types don't know it.
const unseen = { visibility: 'hidden', zIndex: -1 } as ViewStyle;
const styles = StyleSheet.create({ shown: fill, hidden: { ...fill, ...unseen } });
