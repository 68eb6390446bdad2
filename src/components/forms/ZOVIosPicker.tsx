/*
 * Shows the selected item in a pressable field and lets the user change it with a wheel in a modal
 * at the bottom of the screen. Turning the wheel moves just the local `turnedTo`; the caller hears
 * of it through `onValueChange` when Done is pressed. A press on the backdrop or a close request
 * hides the modal without reporting anything. The item's key links the steps: the wheel's index
 * becomes a key, which is looked up again on confirmation.
 */
import { useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { getText } from '@/core/getText';
import type { SelectItemModel } from '@/core/models/SelectItemModel';
import { Picker } from '@/platform/picker/Picker';
import { screenEdges } from '@/platform/screen/screenEdges';
import { createStyles } from '@/theme/createStyles';

import { ZOVOldButton } from '../buttons/ZOVOldButton';
import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVModal } from '../popups/ZOVModal';
import { ZOVText } from '../text/ZOVText';

export interface ZOVIosPickerProps {
  items: readonly SelectItemModel[];
  selectedValue?: SelectItemModel | null;
  onValueChange: (item: SelectItemModel) => void;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  pickerStyle?: StyleProp<TextStyle>;
  /** Text key or text. */
  accessibilityLabel?: string;
  testID?: string;
}

/** Shows the selected item and opens a wheel with all items. The selection applies on confirmation. */
export function ZOVIosPicker({
  items,
  selectedValue,
  onValueChange,
  containerStyle,
  textStyle,
  pickerStyle,
  accessibilityLabel,
  testID,
}: ZOVIosPickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Starts at the selected item, or else at the first one, and is undefined for an empty list. A
  // key rather than an index is kept, so the position follows the item if the list is reordered.
  const [turnedTo, setTurnedTo] = useState(selectedValue?.key ?? items[0]?.key);
  const close = () => setIsOpen(false);
  const confirm = () => {
    // With keys a, b and c, turning from b to c gives index 2 and stores c, and Done then reports
    // the third item. If the key is no longer in the list, the modal just closes.
    const item = items.find(({ key }) => key === turnedTo);
    if (item) onValueChange(item);
    close();
  };
  // Names the field, the modal and the wheel. The field adds the selected text, and empty parts
  // are dropped so that no comma is left over.
  const name = getText(accessibilityLabel) || getText('accessibility:select:role').trim();

  return (
    <>
      <ZOVTouchable
        onPress={() => setIsOpen(true)}
        accessibilityLabel={[name, getText(selectedValue?.value)].filter(Boolean).join(', ')}
        accessibilityState={{ expanded: isOpen }}
        testID={testID}
        style={[styles.field, containerStyle]}
      >
        <ZOVText accessible={false} textKey={selectedValue?.value} style={textStyle} />
      </ZOVTouchable>
      <ZOVModal
        isVisible={isOpen}
        animationIn="slideInUp"
        backOpacity={0}
        onBackdropPress={close}
        onRequestClose={close}
        accessibilityLabel={name}
        style={styles.screen}
      >
        <View style={[styles.panel, { paddingBottom: screenEdges.bottom }]}>
          <View style={styles.bar}>
            <ZOVOldButton transparent accessibilityLabel="Done" onPress={confirm}>
              <ZOVText bold accessible={false} textKey="Done" style={styles.done} />
            </ZOVOldButton>
          </View>
          <Picker
            isWheel
            labels={items.map(({ value }) => getText(value))}
            selected={items.findIndex(({ key }) => key === turnedTo)}
            onSelect={(index) => setTurnedTo(items[index]?.key)}
            accessibilityLabel={name}
            style={[styles.wheel, pickerStyle]}
          />
        </View>
      </ZOVModal>
    </>
  );
}

const styles = createStyles({
  field: { minHeight: 44, justifyContent: 'center' },
  screen: { margin: 0, justifyContent: 'flex-end' },
  panel: { alignItems: 'center', backgroundColor: '$secondaryBackgroundColor' },
  bar: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'flex-end',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '$defaultBorderColor',
    backgroundColor: '$backgroundColor',
  },
  done: { fontSize: 15, color: '$iosBlueDone' },
  wheel: { width: '100%', fontSize: 18, fontFamily: '$primaryFont', color: '$primaryFontColor' },
});
