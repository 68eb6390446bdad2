/*
 * Shows the selected item in a pressable field and mounts `SelectList` while open. Choosing and
 * cancelling both close the list and then tell the caller, who owns the selection and passes it
 * back as `selectedItem`. The search text is held here, since the list is unmounted on closing and
 * would lose a state of its own.
 */
import { type Ref, useState } from 'react';
import type { HostInstance, StyleProp, TextStyle, ViewStyle } from 'react-native';

import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVText } from '../text/ZOVText';
import { SelectList } from './SelectList';

/** `value` is a text key or a text. */
export interface SelectItem {
  readonly key: string;
  readonly value: string;
}

/**
 * Props that the component doesn't take out itself, such as `label`, `isPlain` and the item
 * styles, go on to the list unchanged.
 */
export interface ZOVSelectProps<Item extends SelectItem> {
  items?: readonly Item[];
  selectedItem?: Item | null;
  onItemChange: (item: Item) => void;
  /**
   * The list closes on cancelling even without this callback.
   */
  onCancel?: () => void;
  /**
   * When false, the field can't be pressed and is marked as disabled for screen readers.
   */
  editable?: boolean;
  /** Title of the list. */
  label?: string;
  labelSearch?: string;
  /** Hides the search and the mark of the selected item. */
  isPlain?: boolean;
  accessibilityLabel?: string;
  selectedItemStyle?: StyleProp<TextStyle>;
  itemsContainerStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<TextStyle>;
  testID?: string;
  getRef?: Ref<HostInstance>;
}

/** Shows the selected item and opens a searchable list. */
export function ZOVSelect<Item extends SelectItem>({
  items = [],
  selectedItem,
  onItemChange,
  onCancel,
  editable = true,
  accessibilityLabel,
  selectedItemStyle,
  testID,
  getRef,
  ...list
}: ZOVSelectProps<Item>) {
  const [isOpen, setIsOpen] = useState(false);
  // Kept for the next opening.
  const [search, setSearch] = useState('');
  const chosen = getText(selectedItem?.value);

  // Joined as separate lines: name, selection, role. With nothing selected the middle one is
  // empty.
  const spoken = [
    getText(accessibilityLabel),
    chosen && `${chosen} ${getText('accessibility:selected')}`,
    getText('accessibility:select:role'),
  ];
  return (
    <>
      <ZOVTouchable
        disabled={!editable}
        onPress={() => setIsOpen(true)}
        accessibilityLabel={spoken.join('\n')}
        accessibilityState={{ disabled: !editable, expanded: isOpen }}
        testID={testID}
        getRef={getRef}
        style={styles.field}
      >
        <ZOVText
          accessible={false}
          // As in text fields, whose text has the same size.
          allowFontScaling={false}
          textKey={chosen}
          style={[styles.chosen, selectedItemStyle]}
        />
      </ZOVTouchable>
      {isOpen && (
        <SelectList
          {...list}
          items={items}
          selectedItem={selectedItem}
          search={search}
          onSearch={setSearch}
          onChoose={(item) => {
            setIsOpen(false);
            onItemChange(item);
          }}
          onCancel={() => {
            setIsOpen(false);
            onCancel?.();
          }}
        />
      )}
    </>
  );
}

/**
 * The minimum heights keep the field tall enough to press when nothing is selected and its text is
 * empty.
 */
const styles = createStyles({
  field: { justifyContent: 'center', minHeight: 44 },
  chosen: { minHeight: 30, fontSize: '$defaultFontSize' },
});
