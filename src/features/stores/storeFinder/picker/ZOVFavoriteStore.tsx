/*
 * Shows the favourite store on one pressable line and holds the sheet for choosing another.
 * Whether the sheet is open is the parent's state: openModal and closeModal ask for a change, and
 * visible passes through to the sheet with the other picker props. A chosen store is reported
 * first, and the sheet is closed afterwards unless a screen reader is on. While the store is
 * loading, the line shows a text instead and cannot be pressed.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import type { FavoriteStore } from '@/core/models/FavoriteStore';
import type { Store } from '@/core/models/Store';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { withTheme } from '@/theme/withTheme';

import { ZOVSelectStoreModal, type ZOVSelectStoreModalProps } from './ZOVSelectStoreModal';

/**
 * Takes the sheet's own props except onClose, whose place closeModal takes.
 */
interface Props extends Omit<ZOVSelectStoreModalProps, 'onClose'> {
  /**
   * Both parts may be missing. Without a name the line invites the customer to pick a store and
   * ignores the address; with 'Centro' and 'Rua A, 10' it reads 'Centro | Rua A, 10'.
   */
  store: Partial<Pick<FavoriteStore, 'name' | 'address'>>;
  openModal: () => void;
  closeModal: () => void;
  /**
   * Has no effect during loading, when the icon is left out anyway.
   */
  showLeftIcon?: boolean;
  /** The favourite store is being loaded. */
  loading?: boolean;
}

/** Shows the customer's favourite store, and opens a sheet to select another one. */
export function ZOVFavoriteStore({
  store,
  openModal,
  closeModal,
  showLeftIcon = true,
  loading = false,
  onSelectStore,
  ...picker
}: Props) {
  const isScreenReaderOn = useAppSelector(selectIsScreenReaderActive);
  // The sheet has already gone back to its list when this runs, so one that stays open for a
  // screen reader shows the list.
  const select = (chosen: Store) => {
    onSelectStore(chosen);
    // Keeps the sheet open for screen readers, which announce the result without moving the focus.
    if (!isScreenReaderOn) closeModal();
  };
  return (
    <>
      <ZOVTouchable
        onPress={openModal}
        disabled={loading}
        accessibilityRole="link"
        accessibilityLabel="common:change-store"
        hitSlop={{ top: 7, bottom: 7 }}
        style={styles.line}
      >
        {loading ? (
          <View style={styles.text}>
            <ZOVText v4 center accessible={false} textKey="favorite-store:loading" style={themed.text} />
          </View>
        ) : (
          <>
            {showLeftIcon && <ZOVIcon name="brand-simplified-logo" size={18} style={styles.logo} />}
            <ZOVTextBlock
              v4
              accessible={false}
              textContainerStyle={styles.store}
              textContainerProps={{ numberOfLines: 1 }}
              commonTextStyle={themed.text}
              texts={
                store.name
                  ? [{ textKey: store.name, bold: true }, { textKey: ' | ', bold: true }, { textKey: store.address }]
                  : [{ textKey: 'commons:pick-store', bold: true }]
              }
            />
            <ZOVIcon name="filled-down-arrow" size={8} style={themed.arrow} />
          </>
        )}
      </ZOVTouchable>
      <ZOVSelectStoreModal {...picker} onClose={closeModal} onSelectStore={select} />
    </>
  );
}

/**
 * The line is 30 high, and the hitSlop of 7 above and below makes it 44 to the touch.
 */
const styles = createStyles({
  line: { height: 30, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
  logo: { color: '$primaryColorV2Colors' },
  store: { flexShrink: 1 },
});

/**
 * The first argument holds the shared styles; ru adds nothing to them, while ke sets larger text
 * and another arrow colour.
 */
const themed = withTheme(
  { text: { fontSize: 12, color: '$leadV2Colors' }, arrow: { color: '$gunPowderV2Colors' } },
  { ru: {}, ke: { text: { fontSize: 14 }, arrow: { color: '$primaryColorV2Colors' } } },
);
