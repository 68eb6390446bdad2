/*
 * Lists options in a scrolling column and reports the one that is pressed. It keeps no selection
 * of its own: the caller passes `selectedValue` and has to update it after `onChange`. On request
 * it scrolls to the end and back once after mounting, as a hint that there is more to see.
 */
import { Fragment, useEffect, useRef } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { prefersReducedMotion } from '@/platform/modal/Motion';
import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVText } from '../text/ZOVText';

export interface DropdownOption {
  /** Text key or text. */
  readonly label: string;
  /**
   * Must be unique in the list, as it serves as the React key. The key includes the type, so 1 and
   * '1' can stand side by side.
   */
  readonly value: string | number;
}

export interface DropdownListProps<Option extends DropdownOption> {
  options?: readonly Option[];
  /**
   * Null or undefined selects nothing.
   */
  selectedValue?: Option['value'] | null;
  onChange: (option: Option) => void;
  /** Scrolls briefly to show that there are more options below. */
  hasScrollIndicatorAnimation?: boolean;
  optionWrapperStyle?: StyleProp<ViewStyle>;
  selectedOptionWrapperStyle?: StyleProp<ViewStyle>;
  optionTextStyle?: StyleProp<TextStyle>;
  selectedOptionTextStyle?: StyleProp<TextStyle>;
  /**
   * Drawn between options only: three options have two separators.
   */
  optionSeparatorStyle?: StyleProp<ViewStyle>;
}

/**
 * Time from the start of the hint until the list scrolls back, including the way down.
 */
const HINT_MS = 600;

export function DropdownList<Option extends DropdownOption>({
  options = [],
  selectedValue,
  onChange,
  hasScrollIndicatorAnimation = false,
  optionWrapperStyle,
  selectedOptionWrapperStyle,
  optionTextStyle,
  selectedOptionTextStyle,
  optionSeparatorStyle,
}: DropdownListProps<Option>) {
  const scroll = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    // The hint is mere movement, so it is dropped for people who asked for less of it.
    if (!hasScrollIndicatorAnimation || prefersReducedMotion()) return undefined;
    // The timeout lets the current work finish before scrolling. The ref is read only when the
    // timer fires, and may be empty by then.
    const down = setTimeout(() => scroll.current?.scrollToEnd({ animated: true }));
    const back = setTimeout(() => scroll.current?.scrollTo({ y: 0, animated: true }), HINT_MS);
    // Stops a pending hint when the list unmounts or the flag changes.
    return () => {
      clearTimeout(down);
      clearTimeout(back);
    };
  }, [hasScrollIndicatorAnimation]);

  // Inside another scroll view, `nestedScrollEnabled` lets the list scroll by itself on Android.
  // With "always", a tap reaches the option while the keyboard is open instead of just closing it.
  return (
    <ScrollView ref={scroll} nestedScrollEnabled keyboardShouldPersistTaps="always" style={styles.list}>
      {options.map((option, index) => {
        // Compared strictly: a selected '3' doesn't mark an option whose value is the number 3.
        const selected = option.value === selectedValue;
        return (
          <Fragment key={`${typeof option.value} ${option.value}`}>
            {index > 0 && <View style={optionSeparatorStyle} />}
            <ZOVTouchable
              onPress={() => onChange(option)}
              accessibilityLabel={option.label}
              accessibilityState={{ selected }}
              style={[optionWrapperStyle, selected && selectedOptionWrapperStyle]}
            >
              <ZOVText
                v4
                accessible={false}
                textKey={option.label}
                style={[optionTextStyle, selected && selectedOptionTextStyle]}
              />
            </ZOVTouchable>
          </Fragment>
        );
      })}
    </ScrollView>
  );
}

// The card around the list limits its height.
const styles = createStyles({ list: { alignSelf: 'stretch' } });
