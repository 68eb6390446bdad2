/*
 * Draws one tab as a touchable label with a bar along its bottom edge. It doesn't know its
 * neighbours: the parent decides which tab is `active` and handles the press, which reaches
 * `Touchable` through the remaining props.
 */
import { StyleSheet, View } from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';

import { Text } from './Text';
import { OrbyThemeDefault } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

const { backgrounds, brands, greys } = OrbyThemeDefault.colorsOrby;

export interface TabBarProps extends Omit<TouchableProps, 'children'> {
  text?: string | undefined;
  active?: boolean | undefined;
  /** Unused, like `textStyle`. */
  children?: unknown;
  textStyle?: unknown;
}

/** Single tab. Controlled by `active`. */
export function TabBar({
  text,
  active = false,
  disabled = false,
  children: _children,
  textStyle: _textStyle,
  style,
  ...others
}: TabBarProps) {
  // Disabled takes precedence over active, here and for the bar. A tab that is both still has bold
  // text and is announced as selected.
  const color = disabled ? 'grey4' : active ? 'primaryDark' : 'grey5';
  // The role stands before the spread and can be replaced by the caller; `aria-selected` and
  // `disabled` come after it, so they stay in step with what is drawn.
  return (
    <Touchable
      accessibilityRole="tab"
      {...others}
      aria-selected={active}
      disabled={disabled}
      style={[styles.tab, disabled && styles.disabled, style]}
    >
      <Text
        bold={active}
        align="center"
        colorName={color}
        maxFontSizeMultiplier={maxFontScale.word}
        style={styles.label}
      >
        {text}
      </Text>
      <View style={[styles.bar, active && !disabled && styles.activeBar]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: {
    width: '100%',
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: backgrounds.lightDefault,
  },
  disabled: { backgroundColor: greys.grey2 },
  label: { fontSize: 18, lineHeight: 20 },
  bar: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 4, backgroundColor: greys.grey2 },
  activeBar: { backgroundColor: brands.primary },
});
