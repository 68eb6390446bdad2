/*
 * Wraps a text input in a frame that holds the icons and changes its border while the input has
 * the focus. Props that aren't handled here go straight to the input, so the parent can control
 * its value as with a plain one.
 */
import { type ReactNode, type Ref, useState } from 'react';
import {
  type StyleProp,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { getText } from '@/core/getText';
import { enterKeepsFocus } from '@/platform/focus/enterKeepsFocus';
import { styleText } from '@/theme/createStyles';
import { createStoreStyles } from '@/theme/storeColors';

/**
 * `style` is left out because it would be unclear which part it means: the frame and the input
 * each have their own prop.
 */
export interface ZOVContainedInputProps extends Omit<TextInputProps, 'style'> {
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  inputRef?: Ref<TextInputInstance>;
}

/** Text input in a box, with space for an icon on each side. */
export function ZOVContainedInput({
  placeholder = '',
  placeholderTextColor = styleText('$stormGrey'),
  leftIcon,
  rightIcon,
  containerStyle,
  inputStyle,
  inputRef,
  onFocus,
  onBlur,
  ...others
}: ZOVContainedInputProps) {
  const styles = useStyles();
  const [isFocused, setFocused] = useState(false);
  // Serves as placeholder and as default label. A label among the other props replaces it, since
  // those are spread later.
  const hint = getText(placeholder);
  return (
    <View style={[styles.container, containerStyle, isFocused && styles.focused]}>
      {leftIcon}
      <TextInput
        // The placeholder is also the accessibility label.
        accessibilityLabel={hint}
        underlineColorAndroid="transparent"
        {...enterKeepsFocus}
        {...others}
        ref={inputRef}
        placeholder={hint}
        placeholderTextColor={placeholderTextColor}
        onFocus={(event) => {
          setFocused(true);
          // The handlers set here come after the spread props and would replace the caller's, so
          // the caller's are taken out and called explicitly.
          onFocus?.(event);
        }}
        onBlur={(event) => {
          // Resets the frame before the caller's handler runs, in the same order as on focus.
          setFocused(false);
          onBlur?.(event);
        }}
        style={[styles.input, inputStyle]}
      />
      {rightIcon}
    </View>
  );
}

/**
 * The border is there without focus too, only transparent, so that focusing changes its colour and
 * doesn't shift the content. The focus style comes after `containerStyle` and so wins over a
 * border colour set there. A minimum width of 0 lets the input shrink to leave space for the
 * icons.
 */
const useStyles = createStoreStyles({
  container: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: '$cardBoxBackground',
  },
  focused: { borderColor: '$primaryColorV2Colors' },
  input: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    padding: 0,
    fontSize: 14,
    fontFamily: '$primaryFont',
    color: '$primaryFontColor',
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
