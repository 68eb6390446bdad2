import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { ZOVTouchable } from '../buttons/ZOVTouchable';

/** Invisible first entry of a menu that lets users of a screen reader leave it. */
export const LeaveMenuEntry = ({ onPress, style }: { onPress: () => void; style?: StyleProp<ViewStyle> }) => (
  <ZOVTouchable
    onPress={onPress}
    accessibilityLabel="accessibility:exit-info-menu"
    hitSlop={0}
    style={[styles.entry, style]}
  />
);

const styles = StyleSheet.create({ entry: { height: 1 } });
