/*
 * Renders a controlled text field and, while it holds text, a button that empties it. The
 * component keeps no copy of the text: typing and clearing both go out through `onChangeText`, and
 * the field shows the change once the owner passes a new `searchTerm`. Submitting on the keyboard
 * calls `onSearchPress` without the text, so the owner must already know it from the earlier
 * `onChangeText` calls.
 */
import { useRef } from 'react';
import { Platform, TextInput, type TextInputInstance, type TextStyle, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { styleText } from '@/theme/createStyles';
import { createStoreStyles } from '@/theme/storeColors';

interface Props {
  readonly searchTerm?: string;
  /**
   * May be undefined, as `ProductSearchScreen` hands its handlers over through route params only
   * once it has mounted.
   */
  readonly onChangeText: ((text: string) => void) | undefined;
  readonly onSearchPress: (() => void) | undefined;
}

/**
 * Serves as the accessible name too, which remains when entered text hides the placeholder.
 */
const PLACEHOLDER = 'search:inputsection:placeholder';
const CLEAR = 'search:inputsection:clear-input';

/** Search field, in place of the top bar's title. */
export const InputSection = ({ searchTerm = '', onChangeText, onSearchPress }: Props) => {
  const styles = useStyles();
  const field = useRef<TextInputInstance>(null);
  const clear = () => {
    // Empties the text through the owner, then returns the focus to the field, so that the
    // customer can go on typing after pressing the button.
    onChangeText?.('');
    field.current?.focus();
  };
  return (
    <View style={styles.field}>
      <TextInput
        ref={field}
        autoFocus
        autoCorrect={false}
        value={searchTerm}
        onChangeText={onChangeText}
        onSubmitEditing={onSearchPress}
        returnKeyType="search"
        enterKeyHint="search"
        placeholder={getText(PLACEHOLDER)}
        placeholderTextColor={styleText('$leadV2Colors')}
        // The top bar has a fixed height.
        maxFontSizeMultiplier={maxFontScale.line}
        aria-label={getText(PLACEHOLDER)}
        testID="checkout:home:input:search:enabled"
        style={styles.input}
      />
      {searchTerm !== '' && (
        <ZOVTouchable onPress={clear} accessibilityLabel={CLEAR} style={styles.clear}>
          <ZOVText
            v4
            bold
            maxFontSizeMultiplier={maxFontScale.line}
            accessible={false}
            textKey={CLEAR}
            style={styles.clearText}
          />
        </ZOVTouchable>
      )}
    </View>
  );
};

// Hides the browser's focus ring, since the frame shows the focus. The style exists only in browsers.
const noRing = (Platform.OS === 'web' ? { outlineStyle: 'none' } : {}) as TextStyle;

/**
 * The frame's height of 36 less its two borders of 1 leaves 34, the height of the input and the
 * clear button.
 */
const useStyles = createStoreStyles({
  field: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: '$defaultBorderRadius',
    borderColor: '$ecommercePrimaryColor',
    backgroundColor: '$secondaryBackgroundColor',
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: 34,
    paddingVertical: 0,
    paddingHorizontal: 12,
    fontFamily: '$primaryFontRegularV2Fonts',
    fontSize: 16,
    color: '$graphiteV2Colors',
    ...noRing,
  },
  clear: { height: 34, justifyContent: 'center', paddingHorizontal: 12 },
  clearText: { fontSize: 12, lineHeight: 16, color: '$ecommercePrimaryColor' },
});
