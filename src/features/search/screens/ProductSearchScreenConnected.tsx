/*
 * Connects the search screen to the state and to its route. The term lives in the route's
 * parameters: the screen writes them through updateNavigationParams, and the header's input, built
 * from the same parameters, reads them back. Suggestions are requested when the screen gains focus
 * and reach it through the state.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectCategories } from '@/features/categories/selectors';
import { useBackToShopNavigation } from '@/features/department/useBackToShopNavigation';
import { ZOVStoreHeaderSearchIcon } from '@/features/storeHome/components/header/ZOVStoreHeaderSearchIcon';
import { getErpCode } from '@/utils/delivery';

import { fetchSuggestionsWithoutSearchTerm } from '../actions';
import { InputSection } from '../components/InputSection';
import { ProductSearchScreen, type SearchRouteParams } from '../components/ProductSearchScreen';
import { selectSearch } from '../selectors';

/**
 * Used both for the request and for the screen, so that as many suggestions are asked for as are
 * meant to be shown.
 */
const SUGGESTIONS = 5;
const ignore = () => {};

/** The search of the stores. */
function StoreSearchScreen({ navigation, route, sendToAnalytics }: ScreenProps<SearchRouteParams>) {
  const dispatch = useAppDispatch();
  const categories = useAppSelector(selectCategories);
  const { suggestionsResult, productsSuggestionsResult } = useAppSelector(selectSearch);
  const storeId = useAppSelector(getErpCode);
  const searchTerm = route.params?.searchTerm;
  // Lets the focus callback read the newest term without depending on it. As a dependency, the
  // term would run the focus effect again at every change while the screen is open.
  const latestTerm = useRef(searchTerm);
  useEffect(() => {
    latestTerm.current = searchTerm;
  });

  // Whatever lies between, it closes towards the store's home.
  const close = useBackToShopNavigation(ignore);
  // A layout effect runs before the screen is painted, so the close button has its handler from
  // the start. It runs again if the handler changes.
  useLayoutEffect(() => navigation.setParams({ topBar: { onBackButtonPress: close } }), [close, navigation]);

  useEffect(() => {
    sendToAnalytics({ storeId });
    // Once, with the store of that moment.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);

  // Coming back from a result shows what else the term could have been.
  useFocusEffect(
    useCallback(() => {
      const { current } = latestTerm;
      // Nothing is requested when the route has no term. An empty string is still a string and
      // does pass.
      if (typeof current === 'string') dispatch(fetchSuggestionsWithoutSearchTerm(current, SUGGESTIONS));
    }, [dispatch]),
  );

  return (
    <ProductSearchScreen
      showSuggestionProducts
      searchTerm={searchTerm}
      updateNavigationParams={(params) => navigation.setParams(params)}
      itemSuggestionQuantity={SUGGESTIONS}
      categories={categories}
      suggestionsResult={suggestionsResult}
      productsSuggestionsResult={productsSuggestionsResult}
    />
  );
}

export const ProductSearchScreenConnected = withBaseScreen<SearchRouteParams>(
  StoreSearchScreen,
  ({ searchTerm, onChangeText, onSearchPress }) => ({
    topBar: {
      type: ZOVEcomTypeEnum.STORE,
      backButtonIcon: 'close',
      backButtonIconSize: 16,
      title: {
        // The input expects text, so a missing term becomes an empty string.
        component: () => (
          <InputSection
            searchTerm={typeof searchTerm === 'string' ? searchTerm : ''}
            onChangeText={onChangeText}
            onSearchPress={onSearchPress}
          />
        ),
      },
      rightButtons: [{ component: () => <ZOVStoreHeaderSearchIcon /> }],
    },
  }),
);
