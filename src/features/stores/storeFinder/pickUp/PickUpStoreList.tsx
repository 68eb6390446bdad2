/*
 * Shows pick-up stores and starts a schedule check when one is pressed. The check's progress and
 * outcome come back through the store slice, so the list itself keeps no state. Callers supply the
 * stores, the empty view and the footer, and may load more when the end is reached.
 */
import type { ReactElement } from 'react';
import { FlatList, View } from 'react-native';

import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { checkStoreSchedule } from '../actions';
import type { PickUpStore } from '../PickUpStore';
import { selectStores } from '../selectors';
import { ZOVStoreListItem } from './ZOVStoreListItem';

interface Props {
  stores: readonly PickUpStore[];
  /** Called before the store's free slots are checked. */
  onPress?: (store: PickUpStore) => void;
  /**
   * May be called more than once near the end of the list, so the caller must guard against double
   * requests.
   */
  onEndReached?: () => void;
  empty: ReactElement;
  footer?: ReactElement | undefined;
}

/** Lists pick-up stores; a press selects the store if it has a free slot. */
export function PickUpStoreList({ stores, onPress, onEndReached, empty, footer }: Props) {
  const dispatch = useAppDispatch();
  const { unavailableStores, checkedStore } = useAppSelector(selectStores);
  // Only asks for the check; the current store changes later, when `CHANGE_STORE` arrives.
  const choose = (store: PickUpStore) => {
    onPress?.(store);
    dispatch(checkStoreSchedule(store));
  };
  // `extraData` is needed because rows also depend on the unavailable and checked stores.
  // `FlatList` would not notice a change in these while `data` stays the same.
  return (
    <FlatList
      data={stores}
      extraData={[unavailableStores, checkedStore]}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => (
        <View style={styles.row}>
          <ZOVStoreListItem
            {...item}
            index={index}
            erpCode={item.erp_code}
            unavailableStores={unavailableStores}
            isChecking={item.id === checkedStore}
            onPress={() => choose(item)}
          />
        </View>
      )}
      ListEmptyComponent={empty}
      ListFooterComponent={footer}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.2}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    />
  );
}

const styles = createStyles({ content: { paddingTop: 15 }, row: { paddingHorizontal: 16 } });
