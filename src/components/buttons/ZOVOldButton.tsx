/*
 * Wraps any content in a pressable box and leaves a breadcrumb for labelled buttons. The touchable
 * outside handles presses and accessibility, and the view inside carries the look. Props not used
 * here pass through to ZOVTouchable.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { getText } from '@/core/getText';
import { SentryService } from '@/core/reporting/SentryService';
import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable, type ZOVTouchableProps } from './ZOVTouchable';

export interface ZOVOldButtonProps extends Omit<ZOVTouchableProps, 'onPress'> {
  onPress: (event: GestureResponderEvent) => void;
  children?: ReactNode;
  /** Style of the inner box; `containerStyle` applies to the touchable around it. */
  style?: StyleProp<ViewStyle> | undefined;
  containerStyle?: StyleProp<ViewStyle> | undefined;
  /**
   * Added after the default grey, so it can replace that.
   */
  styleButtonDisabled?: StyleProp<ViewStyle> | undefined;
  rounded?: boolean | undefined;
  /**
   * Comes last in the style list, so it removes the background even of a disabled button.
   */
  transparent?: boolean | undefined;
}

export function ZOVOldButton({
  onPress,
  children,
  style,
  containerStyle,
  styleButtonDisabled,
  rounded,
  transparent,
  disabled = false,
  accessibilityState,
  ...others
}: ZOVOldButtonProps) {
  // The handler runs first; the breadcrumb then records the label as the customer hears it, with
  // params filled in: "Olá {{name}}" becomes "Olá Ana".
  const press = (event: GestureResponderEvent) => {
    onPress(event);
    // Without a label there is no text to record, as the children may be anything.
    if (others.accessibilityLabel) {
      SentryService.setUserTouch(getText(others.accessibilityLabel, others.accessibilityLabelParams));
    }
  };
  return (
    <ZOVTouchable
      {...others}
      onPress={press}
      disabled={disabled}
      accessibilityState={{ ...accessibilityState, disabled: Boolean(disabled) }}
      style={[layout.row, containerStyle]}
    >
      <View
        style={[
          layout.box,
          style,
          disabled && styles.disabled,
          disabled && styleButtonDisabled,
          rounded && layout.rounded,
          transparent && layout.transparent,
        ]}
      >
        {children}
      </View>
    </ZOVTouchable>
  );
}

const styles = createStyles({ disabled: { backgroundColor: '$inativeColor' } });

/**
 * These hold no theme variables, so they need no createStyles.
 */
const layout = StyleSheet.create({
  row: { flexDirection: 'row' },
  box: { padding: 15, alignSelf: 'auto' },
  rounded: { borderRadius: 50 },
  transparent: { backgroundColor: 'transparent' },
});
