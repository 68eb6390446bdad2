/*
 * Takes a code through one invisible text input and draws its digits and lines separately on top
 * of and below it. The parent holds the code: typed text is reduced to digits, reported, and drawn
 * once it comes back as `token`. Only the focus is kept here, to mark the line of the next digit.
 */
import { useId, useState } from 'react';
import { Platform, TextInput, View } from 'react-native';

import { getText } from '@/core/getText';
import { enterKeepsFocus } from '@/platform/focus/enterKeepsFocus';
import { choiceColor } from '@/theme/choiceColor';
import { createStyles } from '@/theme/createStyles';

import { ZOVText } from '../text/ZOVText';
import { FieldError } from './FieldError';
import { kindOf } from './fieldKinds';

export interface ZOVConfirmationCodeInputProps {
  token?: string;
  onChange: (token: string) => void;
  /**
   * Colours all the lines, not just one, and shows the error message below them.
   */
  isInvalid?: boolean;
  accessibilityLabel?: string;
  autoFocus?: boolean;
}

const LENGTH = 6;

/** Input for a confirmation code, with a line below each digit. */
export function ZOVConfirmationCodeInput({
  token = '',
  onChange,
  isInvalid = false,
  accessibilityLabel = '',
  autoFocus,
}: ZOVConfirmationCodeInputProps) {
  // Connects the input with its error message on the web, where `aria-describedby` refers to it.
  const id = useId();
  const [isFocused, setFocused] = useState(false);

  // Filtered here instead of by `maxLength`, since a pasted code may contain spaces and words.
  const change = (text: string) => {
    // A pasted "Code: 123 4567" becomes "123456": first everything but digits is removed, then the
    // rest is cut. The other order would lose digits to the spaces and words.
    const digits = text.replace(/\D/g, '').slice(0, LENGTH);
    // A letter or a seventh digit leaves the code as it was, so the parent isn't called again for
    // the same code.
    if (digits !== token) onChange(digits);
  };
  // With the token "123" the line at index 3, the fourth, is marked. A full code has length 6, but
  // the last index is 5, so the minimum keeps the last line marked. An error takes precedence over
  // the focus.
  const markStyle = (at: number) =>
    isInvalid ? styles.wrong : isFocused && at === Math.min(token.length, LENGTH - 1) && styles.next;

  return (
    <View style={styles.box}>
      <TextInput
        {...kindOf('code')}
        {...enterKeepsFocus}
        {...(Platform.OS === 'web' && { 'aria-invalid': isInvalid, 'aria-describedby': isInvalid ? id : undefined })}
        accessibilityLabel={getText(accessibilityLabel)}
        autoFocus={autoFocus}
        value={token}
        onChangeText={change}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        allowFontScaling={false}
        underlineColorAndroid="transparent"
        caretHidden
        style={styles.input}
      />
      {/* Digits render separately: in most fonts their widths differ, so letter spacing wouldn't align them. */}
      <View aria-hidden style={[styles.places, styles.digits]}>
        {Array.from({ length: LENGTH }, (_, at) => (
          <ZOVText key={at} textKey={token[at]} allowFontScaling={false} style={styles.digit} />
        ))}
      </View>
      <View aria-hidden style={styles.places}>
        {Array.from({ length: LENGTH }, (_, at) => (
          <View key={at} style={[styles.mark, markStyle(at)]} />
        ))}
      </View>
      <FieldError v4 id={id} error={isInvalid ? 'confirmation-code:wrong-code' : undefined} style={styles.error} />
    </View>
  );
}

/**
 * Digits and lines use the same `places` row and the same width of 35, which keeps each digit
 * above its line. Six times 35 leaves 60 of the 270, so each place has 5 free on either side.
 * Changing one width requires changing the other.
 */
const styles = createStyles({
  box: { width: '100%', alignItems: 'center' },
  input: {
    width: 300,
    minHeight: 48,
    padding: 0,
    paddingLeft: 28,
    fontSize: 32,
    letterSpacing: 27,
    fontFamily: '$primaryFont',
    color: 'transparent',
    // The line of the next digit shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  places: { width: 270, flexDirection: 'row', justifyContent: 'space-around' },
  digits: { position: 'absolute', top: 0, height: 48, alignItems: 'center', pointerEvents: 'none' },
  digit: { width: 35, fontSize: 32, lineHeight: 40, textAlign: 'center', color: '$primaryFontColor' },
  mark: { width: 35, height: 2, backgroundColor: '$secondaryFontColor' },
  next: { backgroundColor: choiceColor },
  wrong: { backgroundColor: '$errorRed' },
  error: { marginTop: 10, fontSize: 12, textAlign: 'center' },
});
