/*
 * Provides the two states of a search in the top bar: a button that opens it, and an input with a
 * close button that takes its place. The parent decides which of them is shown and does the
 * filtering; the input only keeps the typed text and passes on each change.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVSearchInput } from '@/components/forms/ZOVSearchInput';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { createStyles, styleText } from '@/theme/createStyles';

/** Opens the search, from the right end of the top bar. */
export const SearchButton = ({ onPressSearch }: { readonly onPressSearch: () => void }) => (
  <ZOVTouchable
    accessibilityLabel="accessibility:search-button"
    activeOpacity={0.5}
    onPress={onPressSearch}
    style={styles.button}
  >
    <ZOVIcon name="search" size={20} style={styles.icon} />
  </ZOVTouchable>
);

interface SearchInputWrapperProps {
  readonly handleFilterStores: (text: string) => void;
  readonly onCloseSearch: () => void;
}

/** Replaces the top bar's title while the search is open. */
export function SearchInputWrapper({ handleFilterStores, onCloseSearch }: SearchInputWrapperProps) {
  const [text, setText] = useState('');
  // Typing and submitting both come through here, so the text in the field and the parent's filter
  // stay the same.
  const search = (typed: string) => {
    setText(typed);
    handleFilterStores(typed);
  };
  // Reports an empty text before closing. Otherwise the parent would keep the last filter although
  // its input is gone.
  const close = () => {
    search('');
    onCloseSearch();
  };
  return (
    <View style={styles.row}>
      <ZOVTouchable accessibilityLabel="accessibility:search-cancel-button" onPress={close} style={styles.button}>
        <ZOVIcon name="close" size={20} style={styles.icon} />
      </ZOVTouchable>
      <ZOVSearchInput
        v4
        value={text}
        onChangeText={search}
        onSubmit={search}
        placeholder="search:inputsection:placeholder"
        placeholderTextColor={styleText('$leadV2Colors')}
        containerStyle={styles.field}
        inputStyle={styles.input}
      />
    </View>
  );
}

const styles = createStyles({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  button: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$primaryColorV2Colors' },
  field: { flex: 1 },
  input: { fontSize: 16, color: '$graphiteV2Colors' },
});
