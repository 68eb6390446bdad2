/*
 * Builds the search screens of the grocery and the wine store, which differ in their categories
 * and in whether they suggest products. `searchIn` binds a shop's settings to one shared component
 * and describes the top bar with the input field. The field and the body of the screen meet in the
 * route's params: the body changes them through `updateNavigationParams`, and the top bar reads
 * the term and the handlers from them. Suggestions come from the search state and are requested
 * again when the screen gains focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useMemo, useRef } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVStoreHeaderSearchIcon } from '@/components/shop/ZOVStoreHeaderSearchIcon';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { getErpCode } from '@/core/models/delivery';
import { useBackToShopNavigation } from '@/core/shop/useBackToShopNavigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectCategories, selectWineCategories } from '@/features/catalogue/categories/selectors';

import { fetchSuggestionsWithoutSearchTerm } from '../actions';
import { InputSection } from '../components/InputSection';
import { type CategoryEntries, ProductSearchScreen, type SearchRouteParams } from '../components/ProductSearchScreen';
import { selectSearch } from '../selectors';
import { useCategorySearch } from '../useCategorySearch';

/**
 * A constant, so that the hook below receives the same function on every render.
 */
const ignore = () => {};

interface SearchShop {
  readonly ecomType: ZOVEcomTypeEnum;
  /**
   * Number of suggested terms and products. Undefined in smaller shops, which may not sell what the search service
   * suggests.
   */
  readonly suggestions?: number;
  /**
   * A hook that runs on each render of the screen. `searchIn` fixes the shop of a screen, so the
   * order of hooks cannot change between renders.
   */
  readonly useCategories: () => CategoryEntries;
}

function SearchScreen({
  navigation,
  route,
  sendToAnalytics,
  shop: { suggestions, useCategories },
}: ScreenProps<SearchRouteParams> & { readonly shop: SearchShop }) {
  const dispatch = useAppDispatch();
  const { suggestionsResult, productsSuggestionsResult } = useAppSelector(selectSearch);
  const storeId = useAppSelector(getErpCode);
  const searchTerm = route.params?.searchTerm;
  // Lets the focus callback read the current term without depending on it. As a dependency, the
  // term would create a new callback with each change, and `useFocusEffect` would run again while
  // the customer is typing.
  const latestTerm = useRef(searchTerm);
  useEffect(() => {
    latestTerm.current = searchTerm;
  });

  // Returns to the shop's home, whatever screens are in between.
  const close = useBackToShopNavigation(ignore);
  // A layout effect sets the handler before the screen is painted, and repeats this only when
  // `close` or `navigation` changes.
  useLayoutEffect(() => navigation.setParams({ topBar: { onBackButtonPress: close } }), [close, navigation]);

  useEffect(() => {
    sendToAnalytics({ storeId });
    // Reported once per visit, with the store selected on mount.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);

  // After returning from the results, suggests alternatives to the term.
  useFocusEffect(
    useCallback(() => {
      const { current } = latestTerm;
      // Without a term in the params there is nothing to suggest alternatives to, so a first visit
      // sends no request from here.
      if (typeof current === 'string') dispatch(fetchSuggestionsWithoutSearchTerm(current, suggestions));
    }, [dispatch, suggestions]),
  );

  // Undefined suggestions become `false` and hide the suggested products. Spreading the hook's
  // result lets the wine store add its own press handler to the categories.
  return (
    <ProductSearchScreen
      showSuggestionProducts={!!suggestions}
      searchTerm={searchTerm}
      updateNavigationParams={(params) => navigation.setParams(params)}
      itemSuggestionQuantity={suggestions}
      {...useCategories()}
      suggestionsResult={suggestionsResult}
      productsSuggestionsResult={productsSuggestionsResult}
    />
  );
}

const searchIn = (shop: SearchShop) =>
  withBaseScreen<SearchRouteParams>(
    (screen) => <SearchScreen {...screen} shop={shop} />,
    ({ searchTerm, onChangeText, onSearchPress }) => ({
      topBar: {
        type: shop.ecomType,
        backButtonIcon: 'close',
        backButtonIconSize: 16,
        title: {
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

/** Search in the grocery store. */
export const ProductSearchScreenConnected = searchIn({
  ecomType: ZOVEcomTypeEnum.STORE,
  suggestions: 5,
  useCategories: () => ({ categories: useAppSelector(selectCategories) }),
});

/** Search in the wine store, where pressing a category starts a search. */
export const AdegaProductSearchScreenConnected = searchIn({
  ecomType: ZOVEcomTypeEnum.ADEGA,
  useCategories: function useAdegaCategories() {
    const found = useAppSelector(selectWineCategories);
    const onCategoryItemPress = useCategorySearch();
    // The name also serves as the id: `{ categoryName: 'Tintos' }` becomes `{ id: 'Tintos', name:
    // 'Tintos' }`. The list keeps its identity until the categories in the state change.
    const categories = useMemo(() => found.map(({ categoryName: name }) => ({ id: name, name })), [found]);
    return { categories, onCategoryItemPress, isCategorySearch: true };
  },
});
