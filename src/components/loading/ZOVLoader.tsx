/*
 * Shows a spinner in a literal colour or in one looked up by `useStoreText`, and gives it an
 * accessible name in browsers.
 */
import { ActivityIndicator, Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { getText } from '@/core/getText';
import { useStoreText } from '@/theme/storeColors';
import type { ColorName } from '@/theme/styleVariables';

export interface ZOVLoaderProps {
  color?: ColorName | undefined;
  size?: 'small' | 'large' | number | undefined;
  style?: StyleProp<ViewStyle> | undefined;
  testID?: string | undefined;
}

export function ZOVLoader({ color = '$primaryColor', size = 'large', style, testID }: ZOVLoaderProps) {
  // Called for literal colours too, because a hook can't depend on a condition; the result is then
  // ignored.
  const named = useStoreText(color);
  return (
    <ActivityIndicator
      color={color.startsWith('$') ? named : color}
      size={size}
      // Browsers give every spinner the role of a progress bar, which requires a name.
      accessibilityLabel={Platform.OS === 'web' ? getText('loading') : undefined}
      style={[styles.loader, style]}
      testID={testID}
    />
  );
}

/**
 * Reserves a height of 80 even for a small spinner, unless the caller's `style` overrides it.
 */
const styles = StyleSheet.create({ loader: { height: 80 } });
