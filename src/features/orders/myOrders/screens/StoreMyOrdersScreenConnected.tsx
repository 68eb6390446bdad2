/*
 * Shows the grocery store's orders and swaps the top bar between a title with a search button and
 * a search field. The typed number lives in a ref, outside the rendered state, and closing the
 * search either looks it up or, when it is blank, reloads the current page. The list is memoized
 * and gets stable props, so it doesn't render again just because the focus changes. The top bar is
 * set through navigation params and the report is sent anew on each focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo, useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { Coverable } from '@/components/layout/Coverable';
import { LocationNotice } from '@/components/notices/LocationNotice';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVNavigatedFromEnum } from '@/core/enums/ZOVNavigatedFromEnum';
import { TAB } from '@/core/navigation/rootRoutes';
import type { FromShowcase } from '@/core/navigation/shopParams';
import { selectProvided } from '@/core/provided';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { fetchMyOrders, searchOrder, setInLoading } from '../actions';
import { BaseMyOrdersScreenConnected } from '../components/BaseMyOrdersScreenConnected';
import { SearchButton, SearchCoverSection, SearchInput } from '../components/OrderSearch';
import type { OrdersStyle } from '../components/OrdersListSection';
import { selectMyOrders } from '../selectors';

/**
 * Kept outside the component so that the memoized list receives the same object on every render.
 */
const look: OrdersStyle = {
  statusColor: '$primaryColorV2Colors',
  buttonBackgroundColor: '$primaryColorV2Colors',
  alert: { color: '$primaryColorV2Colors' },
};

// Leaving the screen doesn't render the list again.
const Orders = memo(BaseMyOrdersScreenConnected);

/** Orders of the grocery store, searchable by number. Also the app's fourth tab. */
function StoreMyOrdersScreen({ navigation, route, sendToAnalytics }: ScreenProps<FromShowcase>) {
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(selectProvided('erpCode'));
  // The page number is kept in the state, so a reload stays on the page last shown; before the
  // first answer it is 0.
  const page = useAppSelector((state) => selectMyOrders(state).orders.number ?? 0);
  const [isSearchOpen, setSearchOpen] = useState(false);
  // A ref, because typing must not render the screen or rebuild the top bar, which would replace
  // the field during input.
  const searched = useRef('');
  // Only the tab route counts as coming from the home area; opened through another route, the list
  // gets null.
  const routeOrigin = route.name === TAB.TAB_MY_ORDERS ? ZOVNavigatedFromEnum.FIDELITY : null;

  // The loading flag goes first, so the list shows as loading before the request begins.
  const showPage = useCallback(() => {
    dispatch(setInLoading(true));
    dispatch(fetchMyOrders(null, false, page));
  }, [dispatch, page]);
  // The remembered number is emptied too; otherwise the next search would open with the old one.
  const clearFilters = useCallback(() => {
    searched.current = '';
    showPage();
  }, [showPage]);
  const closeSearch = () => {
    // Spaces around the number are dropped: " 123 " searches for "123", while "  " counts as empty
    // and reloads the page.
    const term = searched.current.trim();
    setSearchOpen(false);
    if (!term) {
      showPage();
      return;
    }
    dispatch(setInLoading(true));
    dispatch(searchOrder(term));
  };
  // The top bar's field is built inside an effect that doesn't depend on the page. The effect
  // event lets it call the latest closeSearch without running that effect again.
  const close = useEffectEvent(closeSearch);
  // Closes the search without looking anything up or reloading, unlike closeSearch; the typed
  // number stays in the ref.
  const leaveSearch = useCallback(() => setSearchOpen(false), []);

  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    // Jumping to a tab clears its params.
    if (!isFocused) return;
    const type = (text: string) => void (searched.current = text);
    const open = () => setSearchOpen(true);
    const field = () => (
      <SearchInput
        searchText={searched.current}
        onChangeText={type}
        onCloseSearch={() => close()}
        keyboardType="numeric"
      />
    );
    // The empty rightButtons take away the search button while the field is open.
    navigation.setParams({
      topBar: isSearchOpen
        ? { hideBackButton: true, title: { component: field }, rightButtons: [] }
        : { title: { text: 'common:orders' }, rightButtons: [{ component: () => <SearchButton onClick={open} /> }] },
    });
  }, [navigation, isFocused, isSearchOpen]);

  // Reads the store and the route's params at the time of the report, so a change in them alone
  // sends nothing.
  const report = useEffectEvent(() => sendToAnalytics({ storeId, ...route.params?.analyticsShowcaseData }));
  useEffect(() => {
    if (isFocused) report();
  }, [isFocused]);

  return (
    <View style={styles.page}>
      <LocationNotice />
      <View style={styles.page}>
        {isSearchOpen && <SearchCoverSection handleCloseSearchBar={closeSearch} onLeave={leaveSearch} />}
        <Coverable isCovered={isSearchOpen}>
          <Orders
            styleProps={look}
            noBoughtIconName="holder-cart"
            noOrderFoundIconName="holder-search"
            primaryColor="$ecommercePrimaryColor"
            routeOrigin={routeOrigin}
            onClearFilters={isSearchOpen ? undefined : clearFilters}
          />
        </Coverable>
      </View>
    </View>
  );
}

export const StoreMyOrdersScreenConnected = withBaseScreen(StoreMyOrdersScreen, {
  shouldRenderAbsoluteNoLocationStripe: false,
  topBar: { title: { text: 'common:orders' } },
});

const styles = createStyles({ page: { flex: 1 } });
