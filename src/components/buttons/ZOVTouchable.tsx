import type { ComponentRef, Ref } from 'react';
import { type AccessibilityState, TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';

import { getText, type TextParams } from '@/core/getText';

export interface ZOVTouchableProps extends Omit<TouchableOpacityProps, 'accessibilityLabel' | 'accessibilityState'> {
  onPress: TouchableOpacityProps['onPress'];
  /** Text key. Without it the touchable says nothing of its own, and its content is read. */
  accessibilityLabel?: string | undefined;
  accessibilityLabelParams?: TextParams | undefined;
  accessibilityState?: AccessibilityState | undefined;
  getRef?: Ref<ComponentRef<typeof View>> | undefined;
  /** Delays the feedback, so that a scroll that begins here does not flash it. */
  avoidOpacityOnScroll?: boolean | undefined;
}

export function ZOVTouchable({
  onPress,
  accessibilityLabel,
  accessibilityLabelParams,
  accessibilityRole,
  accessibilityState,
  getRef,
  disabled = false,
  activeOpacity = 0.2,
  avoidOpacityOnScroll,
  delayPressIn = 0,
  ...others
}: ZOVTouchableProps) {
  const spoken = accessibilityLabel && {
    accessible: true,
    accessibilityLabel: getText(accessibilityLabel, accessibilityLabelParams).replace(/<[^>]+>/g, ''),
    accessibilityRole: accessibilityRole || 'button',
    'aria-busy': accessibilityState?.busy,
    'aria-checked': accessibilityState?.checked,
    'aria-disabled': accessibilityState?.disabled,
    'aria-expanded': accessibilityState?.expanded,
    'aria-selected': accessibilityState?.selected,
  };
  return (
    <TouchableOpacity
      {...others}
      {...spoken}
      ref={getRef}
      disabled={disabled}
      onPress={onPress}
      activeOpacity={disabled ? 1 : activeOpacity}
      delayPressIn={avoidOpacityOnScroll ? 200 : delayPressIn}
    />
  );
}
