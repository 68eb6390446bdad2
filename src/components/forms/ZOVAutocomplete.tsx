/*
 * Places a scrolling list directly under a text input, using the measured layout of that input.
 * The parent supplies the options and renders each of them, so filtering and choosing happen
 * outside.
 */
import type { ReactElement } from 'react';
import { FlatList, type LayoutRectangle, type StyleProp, View, type ViewStyle } from 'react-native';

import { suggestionListProps } from '@/platform/picker/suggestions';
import { createStyles } from '@/theme/createStyles';

export interface ZOVAutocompleteProps<Option> {
  options: readonly Option[];
  /** Renders a pressable element that calls `onSelectOption`. */
  renderOption: (option: Option) => ReactElement | null;
  /**
   * Must be unique among the options, as the list tells its rows apart by it.
   */
  getOptionKey: (option: Option) => string;
  /** Layout of the text input, from `useAutocomplete`. */
  autocompleteLayout: LayoutRectangle;
  autocompleteStyle?: StyleProp<ViewStyle>;
}

/** Suggestions below a text input, on top of other content. */
export function ZOVAutocomplete<Option>({
  options,
  renderOption,
  getOptionKey,
  autocompleteLayout: { x, y, width, height },
  autocompleteStyle,
}: ZOVAutocompleteProps<Option>) {
  // A width or height of zero means that there is no usable measurement yet, and the list would
  // stand in the wrong place.
  if (!width || !height) return null;
  // An input at y 40 with height 50 puts the top of the list at 90. These positions count from the
  // list's own parent, so the layout must be measured against the same one.
  return (
    <View {...suggestionListProps} style={[styles.box, { top: y + height, left: x, width }, autocompleteStyle]}>
      <FlatList
        data={options}
        keyExtractor={getOptionKey}
        renderItem={({ item }) => renderOption(item)}
        keyboardShouldPersistTaps="always"
        style={styles.list}
      />
    </View>
  );
}

/**
 * The list does the clipping, not the box, since iOS would cut off the box's shadow along with the
 * content.
 */
const styles = createStyles({
  box: {
    position: 'absolute',
    zIndex: 1,
    elevation: 1,
    maxHeight: 215,
    backgroundColor: '$secondaryBackgroundColor',
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    shadowColor: '$shadowColor',
    shadowOffset: { width: 0, height: 4 },
    shadowRadius: 8,
    shadowOpacity: 0.12,
  },
  list: { overflow: 'hidden' },
});
