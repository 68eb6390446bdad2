/*
 * Shows a spinner whose colour is either a literal or a style variable.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { styleText } from '@/theme/sheet';

export interface ZOVLoaderProps {
  /** A colour or the name of a style variable. */
  color?: string | undefined;
  size?: 'small' | 'large' | number | undefined;
  style?: StyleProp<ViewStyle> | undefined;
  testID?: string | undefined;
}

/**
 * Names starting with `$` are resolved by `styleText`; other values go through unchanged. The
 * caller's `style` comes last, so it can override the height of 80.
 */
export const ZOVLoader = ({ color = '$primaryColor', size = 'large', style, testID }: ZOVLoaderProps) => (
  <ActivityIndicator
    color={color.startsWith('$') ? styleText(color) : color}
    size={size}
    style={[styles.loader, style]}
    testID={testID}
  />
);

const styles = StyleSheet.create({ loader: { height: 80 } });
