/*
 * Holds the parts of the order search: a button that opens it, a field for the top bar and a cover
 * over the orders. Each typed change is kept in the field for display and also passed up through
 * onChangeText. Submitting, closing, tapping the cover or leaving the screen just calls back, so
 * starting or dropping a search is up to the caller.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVSearchInput } from '@/components/forms/ZOVSearchInput';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { useBackPress } from '@/platform/backButton/useBackPress';
import { createStyles, styleText } from '@/theme/createStyles';

/** Rendered on the right of the top bar. */
export const SearchButton = ({ onClick }: { readonly onClick: () => void }) => (
  <ZOVTouchable accessibilityLabel="accessibility:search-button" onPress={onClick} style={styles.button}>
    <ZOVIcon name="search4" size={24} color={styleText('$topBar.textColor')} />
  </ZOVTouchable>
);

interface SearchInputProps {
  /**
   * The close icon and the keyboard's submit both call this, so the callback can't tell them
   * apart.
   */
  readonly onCloseSearch: () => void;
  readonly onChangeText: (text: string) => void;
  /** Initial value. */
  readonly searchText: string;
  readonly keyboardType?: 'numeric';
}

/** Replaces the title of the top bar. */
export function SearchInput({ onCloseSearch, onChangeText, searchText, keyboardType }: SearchInputProps) {
  // searchText is read on mount only; a later change of the prop doesn't alter the field.
  const [text, setText] = useState(searchText);
  return (
    <View style={styles.row}>
      <ZOVTouchable
        accessibilityLabel="accessibility:search-cancel-button"
        onPress={onCloseSearch}
        style={styles.button}
      >
        <ZOVIcon name="close" size={20} color={styleText('$topBar.textColor')} />
      </ZOVTouchable>
      <ZOVSearchInput
        v4
        value={text}
        onChangeText={(typed) => {
          setText(typed);
          onChangeText(typed);
        }}
        onSubmit={onCloseSearch}
        placeholder="orders-list:search:placeholder"
        placeholderTextColor={styleText('$leadV2Colors')}
        keyboardType={keyboardType}
        containerStyle={styles.field}
        inputStyle={styles.input}
      />
    </View>
  );
}

interface SearchCoverProps {
  readonly handleCloseSearchBar: () => void;
  /** Closes the search. Must be memoised. */
  readonly onLeave: () => void;
}

/** Covers the orders while the customer enters a number; a tap starts the search. */
export function SearchCoverSection({ handleCloseSearchBar, onLeave }: SearchCoverProps) {
  // Back and loss of focus share one callback. If back makes the caller remove the cover, the
  // cleanup below calls onLeave again, so it must tolerate repeated calls.
  useBackPress(onLeave);
  // Does nothing on focus and returns onLeave as the cleanup, which runs when the screen loses
  // focus or the cover unmounts. If onLeave were a new function in each render, the cleanup would
  // run after each one and close the search while it is in use.
  useFocusEffect(useCallback(() => onLeave, [onLeave]));
  return (
    <ZOVTouchable
      accessibilityLabel="accessibility:search-button"
      activeOpacity={1}
      onPress={handleCloseSearchBar}
      style={styles.cover}
    />
  );
}

/**
 * `cover` is pinned to all four sides and raised above the list, so taps reach it instead of the
 * orders, which stay visible through its opacity of 0.6.
 */
const styles = createStyles({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  button: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' },
  field: { flex: 1 },
  input: { fontSize: 16, color: '$graphiteV2Colors' },
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 1,
    backgroundColor: '$pearlV2Colors',
    opacity: 0.6,
  },
});
