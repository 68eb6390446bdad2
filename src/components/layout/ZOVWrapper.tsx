/*
 * Pads its content by 15 on each side, unless the caller's style overrides it.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

/** Content with padding. */
export const ZOVWrapper = ({ style, ...others }: ViewProps) => <View {...others} style={[styles.room, style]} />;

const styles = StyleSheet.create({ room: { padding: 15 } });
