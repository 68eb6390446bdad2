/*
 * Lays out the top bar from two flags in the offers state. The title shows while the header is
 * expanded and no search is active; otherwise HeaderTitleConnected takes its place and chooses
 * between store and search field itself. The search button only dispatches, and the changed state
 * then swaps the content and removes the button.
 */
import { View } from 'react-native';

import { TopBarTitle } from '@/components/screen/TopBarTitle';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { setSearchActive } from '../actions';
import { selectFidelityOffers } from '../selectors';
import { HeaderTitleConnected } from './HeaderTitleConnected';
import { SearchButton } from './SearchButton';
import { useCloseSearch } from './useCloseSearch';

/** Content of the discounts tab's top bar: title, store or search field. */
export function DiscountsTitle() {
  const dispatch = useAppDispatch();
  // Each flag is selected on its own, so typing in the search field, which changes the same slice,
  // does not render the bar again.
  const isHeaderCollapsed = useAppSelector((state) => selectFidelityOffers(state).isHeaderCollapsed);
  const isSearchActive = useAppSelector((state) => selectFidelityOffers(state).isSearchActive);
  const closeSearch = useCloseSearch();
  return (
    <View style={styles.bar}>
      {isHeaderCollapsed || isSearchActive ? (
        <HeaderTitleConnected onCloseSearch={closeSearch} />
      ) : (
        <View style={styles.title}>
          <TopBarTitle isFirst title={{ text: 'fidelity:guided-purchase:title' }} color={styles.text} />
        </View>
      )}
      {!isSearchActive && <SearchButton onPress={() => void dispatch(setSearchActive())} />}
    </View>
  );
}

const styles = createStyles({
  bar: { height: '100%', flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, flexDirection: 'row' },
  text: { color: '$topBar.textColor' },
});
