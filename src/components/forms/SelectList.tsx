/*
 * Shows items in a modal and reports which one is pressed. The parent holds the search text and
 * the selection: typing goes up through a callback and comes back as a prop, which filters the
 * items on the next render. The modal is visible for as long as it is mounted, so the parent
 * closes it by no longer rendering it.
 */
import { FlatList, View } from 'react-native';

import { getText } from '@/core/getText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStoreStyles } from '@/theme/storeColors';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVModal } from '../popups/ZOVModal';
import { ZOVKeyboardAvoidingView } from '../screen/ZOVKeyboardAvoidingView';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';
import type { SelectItem, ZOVSelectProps } from './ZOVSelect';
import { ZOVTextInput } from './ZOVTextInput';

interface SelectListProps<Item extends SelectItem> extends Pick<
  ZOVSelectProps<Item>,
  'selectedItem' | 'label' | 'labelSearch' | 'isPlain' | 'itemsContainerStyle' | 'itemStyle'
> {
  /**
   * Keys must be unique, since they identify the rows and decide which one counts as selected.
   */
  items: readonly Item[];
  /**
   * In a plain list this still filters, although no search field is shown, so an empty string is
   * needed there to list everything.
   */
  search: string;
  onSearch: (text: string) => void;
  /**
   * Gets the item itself, also when it is the one already selected. It doesn't close the list.
   */
  onChoose: (item: Item) => void;
  /**
   * Shared by the cancel button, a press on the backdrop and the system's request to close, such
   * as Android's back button.
   */
  onCancel: () => void;
}

/** Full-screen list of the items. */
export function SelectList<Item extends SelectItem>({
  items,
  selectedItem,
  label,
  labelSearch = 'select:state-placeholder',
  isPlain = false,
  itemsContainerStyle,
  itemStyle,
  search,
  onSearch,
  onChoose,
  onCancel,
}: SelectListProps<Item>) {
  const styles = useStyles();
  // Searches the displayed text, not the key, and ignores case: "par" finds both "Paris" and
  // "Gaspar". Accents and spaces have to match. An empty search keeps all items, because every
  // string includes the empty one.
  const found = items.filter(({ value }) => getText(value).toUpperCase().includes(search.toUpperCase()));
  return (
    <ZOVModal isVisible onRequestClose={onCancel} onBackdropPress={onCancel} accessibilityLabel={getText(label)}>
      <ZOVKeyboardAvoidingView style={styles.room}>
        <View style={styles.box}>
          {label && (
            <ZOVText
              accessibilityRole="header"
              maxFontSizeMultiplier={maxFontScale.word}
              textKey={label}
              style={styles.heading}
            />
          )}
          {!isPlain && (
            <ZOVTextInput
              float
              label={labelSearch}
              value={search}
              onChangeText={onSearch}
              autoCorrect={false}
              returnKeyType="search"
              right={<ZOVIcon name="search" />}
              inputStyle={styles.text}
            />
          )}
          <FlatList
            data={found}
            keyExtractor={({ key }) => key}
            keyboardShouldPersistTaps="always"
            renderItem={({ item }) => (
              <ZOVTouchable
                onPress={() => onChoose(item)}
                accessibilityLabel={item.value}
                accessibilityState={{ selected: item.key === selectedItem?.key }}
                style={styles.item}
              >
                <ZOVText
                  maxFontSizeMultiplier={maxFontScale.word}
                  textKey={item.value}
                  style={[styles.text, itemStyle]}
                />
                {!isPlain && item.key === selectedItem?.key && <ZOVIcon name="check" size={20} style={styles.check} />}
              </ZOVTouchable>
            )}
            ListEmptyComponent={
              isPlain ? undefined : <ZOVText center textKey="select:nothing-found" style={styles.empty} />
            }
            style={[styles.list, itemsContainerStyle]}
          />
          <ZOVTouchable onPress={onCancel} accessibilityLabel="cancel-button" style={styles.cancel}>
            <ZOVText medium textKey="cancel-button" style={styles.cancelText} />
          </ZOVTouchable>
        </View>
      </ZOVKeyboardAvoidingView>
    </ZOVModal>
  );
}

/**
 * The box and its list may shrink but don't grow. A few items therefore give a small box in the
 * middle of the screen, while a long list scrolls between the heading and the cancel button, which
 * stay in view.
 */
const useStyles = createStoreStyles({
  room: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
  box: {
    flexShrink: 1,
    padding: 20,
    paddingBottom: 12,
    borderRadius: '$defaultBorderRadius',
    backgroundColor: '$secondaryBackgroundColor',
  },
  heading: { fontSize: 20, marginBottom: 12 },
  text: { flexShrink: 1, fontSize: 16 },
  list: { flexGrow: 0, flexShrink: 1, marginTop: 8 },
  item: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  check: { color: '$primaryColor' },
  empty: { paddingVertical: 24, fontSize: 14 },
  cancel: { alignSelf: 'flex-end', minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 },
  cancelText: { fontSize: 16, color: '$iosBlueDone' },
});
