/*
 * Shows the express stores from the slice and narrows them by the text typed into the top bar. The
 * search field lives in the navigation's top bar, outside this component's own view, and reports
 * back through setSearched. Tapping a store saves it in the slice and goes back, so the previous
 * screen reads the new selection from there.
 */
import { useCallback, useLayoutEffect, useState } from 'react';
import { FlatList, View } from 'react-native';

import { useSpokenChange } from '@/components/hooks/useSpokenChange';
import { countText } from '@/components/hooks/useSpokenCount';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { goBack } from '@/core/navigation/navigate';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { ZOVStoreListItem } from '@/features/stores/storeFinder/locator/ZOVStoreListItem';
import { createStyles } from '@/theme/createStyles';

import { type ExpressStore, setSelectedStore } from '../actions';
import { SearchButton, SearchInputWrapper } from '../components/StoreSearch';
import { selectExpressCashier } from '../selectors';
import { storeFrame } from './frame';

/** Lists the express stores near the customer, with a search by name. */
function ExpressCashierStoresListScreen({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const { stores } = useAppSelector(selectExpressCashier);
  const [searched, setSearched] = useState('');
  const [isSearchOpen, setSearchOpen] = useState(false);
  // Ignores case, so "cen" finds "Centro". An empty search matches each name, and the result stays
  // undefined while there are no stores.
  const shown = stores?.filter(({ name }) => name.toLowerCase().includes(searched.toLowerCase()));
  // Without a search this passes the empty string, not a count.
  useSpokenChange(searched && countText(shown?.length ?? 0));
  // Keeps the same function between renders, as the effect below depends on it. A new one each
  // time would run the effect on every render.
  const closeSearch = useCallback(() => setSearchOpen(false), []);

  // The search text is deliberately not a dependency. Each run creates new field and button
  // components, which React would mount afresh, so running it per typed letter would make the
  // input lose its focus.
  useLayoutEffect(() => {
    const field = () => <SearchInputWrapper handleFilterStores={setSearched} onCloseSearch={closeSearch} />;
    const button = () => <SearchButton onPressSearch={() => setSearchOpen(true)} />;
    navigation.setParams({
      topBar: isSearchOpen
        ? { hideBackButton: true, title: { component: field }, rightButtons: [] }
        : { rightButtons: [{ component: button }] },
    });
  }, [navigation, isSearchOpen, closeSearch]);

  // Saves the store without requesting its hours. The time screen notices a store without hours
  // and loads them itself.
  const choose = (store: ExpressStore) => {
    dispatch(setSelectedStore(store));
    goBack();
  };
  return (
    <View style={styles.page}>
      <FlatList
        data={shown}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        ItemSeparatorComponent={Line}
        renderItem={({ item }) => (
          <ZOVStoreListItem
            name={item.name}
            address={item.address}
            city={item.city}
            distance={item.distance}
            onPress={() => choose(item)}
          />
        )}
      />
    </View>
  );
}

const Line = () => <View style={styles.line} />;

export const ExpressCashierStoresListScreenConnected = withBaseScreen(ExpressCashierStoresListScreen, storeFrame);

const styles = createStyles({
  page: { flex: 1, paddingTop: 10, backgroundColor: '$secondaryBackgroundColor' },
  line: { height: 1, marginHorizontal: 10, backgroundColor: '$lightLineSeparator' },
});
