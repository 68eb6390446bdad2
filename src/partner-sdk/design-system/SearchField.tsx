/*
 * Combines a text input with two icon buttons and can delay the reports of what's typed. The input
 * shows the draft held by `useDraft`, not `value` directly, so typing stays immediate while the
 * parent hears of it later. A value set by the parent for its own reasons still replaces the
 * draft. The right button first drops the draft and then leaves the clearing to the parent.
 */
import { type ComponentProps, type Ref, useEffect, useEffectEvent, useState } from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  Platform,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  View,
} from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';

import { Icon, type IconSource } from './icons/Icon';
import { getFixedTextStyle } from './letters';
import { OrbyThemeDefault } from './theme';
import { Touchable } from './Touchable';

const { backgrounds, brands, dividersBorders, greys, status } = OrbyThemeDefault.colorsOrby;

type IconProps = Partial<Omit<ComponentProps<typeof Icon>, 'source'>>;

/**
 * Other props of `TextInput` are passed on, but those set after the spread, such as `value` and
 * `maxFontSizeMultiplier`, can't be overridden.
 */
export interface SearchFieldProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInputInstance> | undefined;
  /** Delay in milliseconds before `onChangeText` is called. */
  changeDebounce?: number | undefined;
  iconLeft?: IconSource | undefined;
  iconLeftProps?: IconProps | undefined;
  iconLeftPress?: (() => void) | undefined;
  iconLeftAccessibilityLabel?: string | undefined;
  iconRight?: IconSource | undefined;
  iconRightProps?: IconProps | undefined;
  /** The parent must clear the text. */
  iconRightPress?: (() => void) | undefined;
  iconRightAccessibilityLabel?: string | undefined;
  iconRightHide?: boolean | undefined;
  /** Unused. */
  style?: unknown;
}

/** Search field with a search icon and a clear button. */
export function SearchField({
  value = '',
  onChangeText,
  changeDebounce,
  editable = true,
  autoFocus = false,
  onFocus,
  onBlur,
  iconLeft = 'search',
  iconLeftProps,
  iconLeftPress,
  iconLeftAccessibilityLabel = 'icone lupa, clique duas vezes para pesquisar',
  iconRight = 'times-circle',
  iconRightProps,
  iconRightPress,
  iconRightAccessibilityLabel = 'icone x, clique duas vezes para limpar campo de texto pesquisa',
  iconRightHide = false,
  accessibilityLabel = 'pesquisa',
  placeholder = Platform.OS === 'android' ? accessibilityLabel : '',
  style: _style,
  ...others
}: SearchFieldProps) {
  // Starts from `autoFocus`, so the focused border is there on the first render, before any focus
  // event.
  const [isFocused, setFocused] = useState(autoFocus);
  const draft = useDraft(value, onChangeText, changeDebounce);
  return (
    <View style={[styles.frame, !editable && styles.still, isFocused && styles.focused]}>
      <Touchable onPress={iconLeftPress} accessibilityLabel={iconLeftAccessibilityLabel} style={styles.icon}>
        <Icon source={iconLeft} size={18} color={greys.grey5} {...iconLeftProps} />
      </Touchable>
      <TextInput
        placeholder={placeholder}
        placeholderTextColor={editable ? greys.white : greys.grey2}
        {...others}
        value={draft.text}
        onChangeText={draft.change}
        editable={editable}
        autoFocus={autoFocus}
        accessibilityLabel={accessibilityLabel}
        // Larger hints don't fit between the icons.
        maxFontSizeMultiplier={maxFontScale.word}
        onFocus={(event: FocusEvent) => {
          // The handlers of the parent are called from here, after the field has updated its own
          // state for border and text colour.
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event: BlurEvent) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[styles.input, isFocused && styles.focusedInput]}
      />
      {!iconRightHide && (
        <Touchable
          onPress={() => {
            // Must also cancel the pending report, or the discarded text would reach the parent
            // after the clearing.
            draft.forget();
            iconRightPress?.();
          }}
          accessibilityLabel={iconRightAccessibilityLabel}
          style={styles.icon}
        >
          <Icon source={iconRight} size={18} color={status.errorDark} {...iconRightProps} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Holds the typed text until the parent is notified after the delay. Ignores the value that the parent then passes
 * back, since the user may have typed more in the meantime.
 */
function useDraft(value: string, onChange: ((text: string) => void) | undefined, delayMs: number | undefined) {
  const [text, setText] = useState(value);
  // The value of the last render, to notice when the parent passes a different one.
  const [lastValue, setLastValue] = useState(value);
  // The text that the parent already knows, either because it was reported or because the parent
  // set it.
  const [reported, setReported] = useState(value);
  // Setting state during rendering makes React render again at once, so the outdated text never
  // appears. Storing the value first ends the repetition.
  if (lastValue !== value) {
    setLastValue(value);
    // If "ab" was reported and the user has since typed "abc", the parent's "ab" equals `reported`
    // and "abc" stays. Any other value comes from the parent itself and replaces the text.
    if (value !== reported) {
      setText(value);
      setReported(value);
    }
  }

  // As an effect event, it calls the latest `onChange` without being a dependency, so a parent
  // that passes a new function on each render doesn't restart the delay.
  const report = useEffectEvent((typed: string) => {
    setReported(typed);
    onChange?.(typed);
  });
  const [waiting, setWaiting] = useState<string>();
  // Each new text cancels the timer of the previous one. With a delay of 300 ms, typing at 0 and
  // 200 ms gives one report at 500 ms. Unmounting cancels it as well.
  useEffect(() => {
    // Only undefined means that nothing is waiting; an emptied field has to be reported too.
    if (waiting === undefined) return undefined;
    const timer = setTimeout(() => {
      // Without this reset, typing the same text again after other changes to the draft could
      // leave the state equal and start no timer.
      setWaiting(undefined);
      report(waiting);
    }, delayMs);
    return () => clearTimeout(timer);
  }, [waiting, delayMs]);

  return {
    text,
    change(typed: string) {
      setText(typed);
      // Without a delay, or with 0, the parent is told directly within the event.
      if (delayMs) setWaiting(typed);
      else {
        setReported(typed);
        onChange?.(typed);
      }
    },
    /** Discards text that hasn't been reported yet. */
    forget() {
      setWaiting(undefined);
      // Returns to the parent's current value: with "sho" known and "shoes" typed, "sho" is shown
      // until the parent clears it.
      setText(value);
    },
  };
}

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 2,
    borderColor: dividersBorders.inputBorder,
    borderRadius: 4,
    backgroundColor: backgrounds.lightDefault,
  },
  still: { borderColor: greys.grey2, backgroundColor: greys.grey2 },
  focused: { borderColor: brands.primary },
  icon: { width: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  input: {
    ...getFixedTextStyle('body1'),
    minWidth: 0,
    minHeight: 44,
    flexGrow: 1,
    flexShrink: 1,
    paddingTop: 0,
    paddingHorizontal: 0,
    paddingBottom: 2,
    fontFamily: OrbyThemeDefault.fontsOrby.regular,
    color: greys.grey5,
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  focusedInput: { color: greys.grey8 },
});
