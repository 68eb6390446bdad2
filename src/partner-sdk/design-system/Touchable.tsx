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
 * What can be pressed in the programme: a button for screen readers and keyboards, and as large as a fingertip. Without
 * `onPress` it is only drawn.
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
