import type { Ref } from 'react';
import {
  type HostInstance,
  type StyleProp,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';

import { useTouchProps } from '@/platform/touch/touch';

export interface TouchableProps extends Omit<TouchableOpacityProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  ref?: Ref<HostInstance> | undefined;
}

/**
 * Base of all pressable elements: adds the button role, keyboard support and a touch target of sufficient size. Renders
 * a plain view without `onPress`.
 */
export function Touchable({
  accessibilityRole = 'button',
  hitSlop,
  onLayout,
  ref,
  activeOpacity = 0.8,
  ...others
}: TouchableProps) {
  const help = useTouchProps({ accessibilityRole, hitSlop, onLayout, ref });
  if (!others.onPress) {
    return (
      <View testID={others.testID} style={others.style}>
        {others.children}
      </View>
    );
  }
  return <TouchableOpacity activeOpacity={activeOpacity} {...others} {...help} />;
}
