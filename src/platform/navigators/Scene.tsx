import { memo, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

interface SceneProps {
  /** Stays the same object until the screen must be drawn anew. */
  readonly descriptor: { readonly render: () => ReactElement };
  readonly isShown: boolean;
}

/** One screen of a navigator. Those behind keep their state, but take no room, focus or time. */
export const Scene = memo(function Scene({ descriptor, isShown }: SceneProps) {
  return <View style={isShown ? styles.shown : styles.hidden}>{descriptor.render()}</View>;
});

const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;
const styles = StyleSheet.create({ shown: fill, hidden: { ...fill, display: 'none' } });
