/*
 * Adapts a picker that knows only labels and positions to items with keys. Items go in as display
 * texts, and the chosen position is turned back into an item for the parent, which holds the
 * selection.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { getText } from '@/core/getText';
import type { SelectItemModel } from '@/core/models/SelectItemModel';
import { Picker, type PickerProps } from '@/platform/picker/Picker';
import { createStyles } from '@/theme/createStyles';

/**
 * Leaves out the props that are derived from the items here, and `isWheel`, which callers can't
 * set.
 */
export interface ZOVAndroidSelectProps extends Omit<PickerProps, 'labels' | 'selected' | 'onSelect' | 'isWheel'> {
  items: readonly SelectItemModel[];
  /**
   * Compared by key, so another object with the same key matches too. Without a match the picker
   * gets the position -1.
   */
  selectedValue?: SelectItemModel | null;
  onValueChange: (item: SelectItemModel) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Select that opens its list in place. */
export const ZOVAndroidSelect = ({
  items,
  selectedValue,
  onValueChange,
  containerStyle,
  style,
  ...others
}: ZOVAndroidSelectProps) => (
  <View style={containerStyle}>
    <Picker
      {...others}
      labels={items.map(({ value }) => getText(value))}
      selected={items.findIndex(({ key }) => key === selectedValue?.key)}
      onSelect={(index) => {
        const item = items[index];
        // A position outside the list has no item and is ignored.
        if (item) onValueChange(item);
      }}
      style={[styles.text, style]}
    />
  </View>
);

const styles = createStyles({ text: { fontSize: 16, fontFamily: '$primaryFont', color: '$primaryFontColor' } });
