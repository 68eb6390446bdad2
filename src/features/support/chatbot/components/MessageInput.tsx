/*
 * Draws a text field that grows with its content, and a button that hands the current text to the
 * owner. The text lives outside: the field reports changes through `onChangeText` and shows
 * whatever `value` it gets back. While a message is being sent, both the field and the button are
 * locked.
 */
import { Platform, TextInput, type TextStyle, useWindowDimensions, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { getText } from '@/core/getText';
import { createStyles, styleText } from '@/theme/createStyles';

interface Props {
  readonly value: string;
  readonly onChangeText: (text: string) => void;
  /**
   * Nothing is cleared here after a press; emptying the field is up to the owner of `value`.
   */
  readonly onPress: (text: string) => void;
  /** Whether a message is being sent. */
  readonly loadingSendMessage: boolean;
}

/** Text field with the send button. */
export function MessageInput({ value, onChangeText, onPress, loadingSendMessage }: Props) {
  // At a width of 370 or less the left padding drops from 30 to 15, which leaves more room for the
  // text.
  const isNarrow = useWindowDimensions().width <= 370;
  // Blocking the button during a send keeps a second press from sending the same text twice.
  const isDisabled = !value || loadingSendMessage;
  // The placeholder's colour is a prop and not part of a style, so its theme name is resolved with
  // `styleText`.
  return (
    <View style={[styles.row, isNarrow && styles.narrow]}>
      <TextInput
        value={value}
        onChangeText={onChangeText}
        multiline
        rows={1}
        autoCorrect={false}
        editable={!loadingSendMessage}
        placeholder={getText('chatbot:message-input:label')}
        placeholderTextColor={styleText('$secondaryFontColor')}
        accessibilityLabel={getText('chatbot:message-input:label')}
        style={styles.input}
      />
      <ZOVTouchable
        onPress={() => onPress(value)}
        disabled={isDisabled}
        accessibilityLabel={
          value
            ? 'chatbot:message-input:accessibilty-label:button'
            : 'chatbot:message-input:accessibilty-label:button-disabled'
        }
        accessibilityState={{ disabled: isDisabled }}
        activeOpacity={0.6}
        style={[styles.button, isDisabled && styles.disabled]}
      >
        <ZOVIcon name="send-message" size={21} style={styles.icon} />
      </ZOVTouchable>
    </View>
  );
}

// Makes the browser's field grow with its text and hides its outline, as on phones.
const asOnPhones = (
  Platform.OS === 'web' ? { fieldSizing: 'content', outlineStyle: 'solid', outlineWidth: 0 } : {}
) as TextStyle;

/**
 * The field grows up to 96, which is four lines of 24, and scrolls after that. `minWidth: 0` lets
 * it become narrower than its content in a browser, so the button stays in the row.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 15,
    paddingHorizontal: 30,
    borderTopWidth: 1,
    borderTopColor: '$lightGrayV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  narrow: { paddingLeft: 15 },
  input: {
    flex: 1,
    minWidth: 0,
    maxHeight: 96,
    padding: 0,
    fontFamily: '$primaryFontRegularV2Fonts',
    fontSize: 18,
    lineHeight: 24,
    color: '$graphiteV2Colors',
    ...asOnPhones,
  },
  button: {
    width: 45,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    backgroundColor: '$primaryColorV2Colors',
  },
  disabled: { backgroundColor: '$aluminumV2Colors' },
  icon: { color: '$secondaryBackgroundColor' },
});
