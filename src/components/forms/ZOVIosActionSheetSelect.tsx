/*
 * Draws the selected item as a pressable field and hands the choice to the platform's action
 * sheet, which answers with an index into the list. Where the platform object has no `show`, the
 * Android select takes over with the same items and callback.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { getText } from '@/core/getText';
import type { SelectItemModel } from '@/core/models/SelectItemModel';
import { actionSheet } from '@/platform/picker/actionSheet';
import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVText } from '../text/ZOVText';
import { ZOVAndroidSelect } from './ZOVAndroidSelect';

export interface ZOVIosActionSheetSelectProps {
  items: readonly SelectItemModel[];
  selectedValue?: SelectItemModel | null;
  onValueChange: (item: SelectItemModel) => void;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Shows the selected item and opens an iOS action sheet with all items. */
export function ZOVIosActionSheetSelect({ textStyle, containerStyle, ...select }: ZOVIosActionSheetSelectProps) {
  const { show } = actionSheet;
  if (!show) return <ZOVAndroidSelect {...select} containerStyle={containerStyle} style={textStyle} />;

  const { items, selectedValue, onValueChange } = select;
  // 'Cancelar' is appended after the items, so its index equals `items.length`, which is also
  // passed on. With three items it is 3.
  const open = () =>
    show([...items.map(({ value }) => getText(value)), 'Cancelar'], items.length, (index) => {
      // Undefined for the index of 'Cancelar', so cancelling reports nothing.
      const item = items[index];
      if (item) onValueChange(item);
    });
  return (
    <View style={containerStyle}>
      <ZOVTouchable
        onPress={open}
        accessibilityLabel={selectedValue?.value || 'accessibility:select:role'}
        style={styles.field}
      >
        <ZOVText accessible={false} textKey={selectedValue?.value || ' '} style={textStyle} />
      </ZOVTouchable>
    </View>
  );
}

const styles = createStyles({ field: { minHeight: 44, justifyContent: 'center' } });
