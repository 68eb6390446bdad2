/*
 * Lists stores in the order given, with a line between rows and a message when there are none.
 * Sorting is up to the caller.
 */
import { FlatList, View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import type { Store } from '@/core/models/Store';
import { createStyles } from '@/theme/createStyles';

import { ZOVStoreListItem } from './ZOVStoreListItem';

interface Props {
  stores: readonly Store[];
  /**
   * Receives the whole store, not just the values shown in the row.
   */
  onPress: (store: Store) => void;
}

export const StoreRows = ({ stores, onPress }: Props) => (
  <FlatList
    data={stores}
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => (
      <ZOVStoreListItem
        name={item.name}
        address={item.address}
        city={item.city}
        distance={item.distance}
        onPress={() => onPress(item)}
      />
    )}
    ItemSeparatorComponent={Line}
    ListEmptyComponent={<ZOVText semiBold center textKey="fidelity:store:empty" style={styles.empty} />}
  />
);

/**
 * Declared outside `StoreRows` so that it stays the same component between renders; an inline one
 * would be mounted anew each time.
 */
const Line = () => <View style={styles.line} />;

const styles = createStyles({
  line: { height: 1, marginHorizontal: 16, backgroundColor: '$lightLineSeparator' },
  empty: { padding: 32, fontSize: 16, lineHeight: 22, color: '$leadV2Colors' },
});
