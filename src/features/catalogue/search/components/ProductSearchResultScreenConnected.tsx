/*
 * Shows the search results held in the Redux store and reloads them when the customer changes
 * filters or sort order. The criteria belong to the caller; a change to them resets the paging and
 * dispatches `fetchProducts`, while scrolling dispatches the same action for the next page.
 * Results come back through `selectSearch` and are merged with the sponsored products from the
 * props. The exported component wraps the inner one to restart it for each new term and to clean
 * the store when the screen closes.
 */
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { useStore } from 'react-redux';

import { ProductAnalytics } from '@/analytics/events/ProductAnalytics';
import { useChange } from '@/components/hooks/useChange';
import { useNextPage } from '@/components/lists/useNextPage';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVStoreHeaderSubtitle } from '@/components/shop/ZOVStoreHeaderSubtitle';
import { type SortBy, ZOVSearchEnum } from '@/core/enums/ZOVSearchEnum';
import type { CategoryProduct } from '@/core/models/CategoryProduct';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { ZOVFilterModal } from '@/features/catalogue/products/filters/ZOVFilterModal';
import type { SortOrder } from '@/features/catalogue/products/sortOrders';
import { createStoreStyles } from '@/theme/storeColors';

import { cleanNextStartIndexToFetch, cleanSearchFilter, cleanSuggestedData, fetchProducts } from '../actions';
import { selectSearch } from '../selectors';
import { type FilterValueOption, useFilterSections, type useSearchCriteria } from '../useSearchCriteria';
import { NoMatches } from './NoMatches';
import { ProductSection, type ProductSectionStyles } from './ProductSection';
import { SearchNotice } from './SearchNotice';

interface SearchResultStyles extends ProductSectionStyles {
  /** Style of the button that opens the filters. */
  readonly filterButton?: StyleProp<TextStyle>;
}

interface Props {
  readonly searchTerm: string;
  /**
   * Created by the caller, so the criteria outlive the remount that a new `searchTerm` causes.
   */
  readonly search: ReturnType<typeof useSearchCriteria>;
  /** Sort orders. */
  readonly filterTypes: readonly SortOrder<SortBy>[];
  readonly showFilterTopSection?: boolean;
  /** Called once, with the first results. */
  readonly sendOpenScreenEvent: (results: readonly CategoryProduct[], categoryWithoutProducts: boolean) => void;
  /** Called with the selected values whenever they change. */
  readonly setFilters: (ticked: readonly FilterValueOption[]) => void;
  readonly sponsoredProducts?: readonly CategoryProduct[];
  readonly isLoadingSponsored?: boolean;
  readonly styleProps?: SearchResultStyles;
}

/**
 * One shared array, since a new `[]` in each render would change the dependencies of
 * `useMergedProducts` and rebuild the list every time.
 */
const none: readonly CategoryProduct[] = [];

/** Puts sponsored products first, without repeating them below. */
function useMergedProducts(sponsored: readonly CategoryProduct[], results: readonly CategoryProduct[]) {
  return useMemo(() => {
    if (sponsored.length === 0) return results;
    const shown = new Set(sponsored.map(({ id }) => id));
    // Sponsored A and B with results B and C give A, B, C: the sponsored entry of B is kept and
    // the one from the results is dropped.
    return [...sponsored, ...results.filter(({ id }) => !shown.has(id))];
  }, [sponsored, results]);
}

/**
 * Holds the state that belongs to a single term: the open filter modal, `isInUse` and whether the
 * first results were reported.
 */
function Results({
  searchTerm,
  search: { criteria, setFilter, setSort, clear },
  filterTypes,
  showFilterTopSection = false,
  sendOpenScreenEvent,
  setFilters,
  sponsoredProducts = none,
  isLoadingSponsored = false,
  styleProps,
}: Props) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const {
    searchResult,
    searchFilters,
    isLoadingSearch,
    hasLoadedAllProducts,
    suggestedTerm,
    categoryWithoutProducts,
    currentPage,
  } = useAppSelector(selectSearch);
  const [isFilterVisible, setFilterVisible] = useState(false);
  const sections = useFilterSections(searchFilters, criteria.filters);
  // The first page may have failed before the screen rendered.
  const isNothingLoaded = !isLoadingSearch && currentPage === 1;
  // Set by the first touch: sponsored products that load later would move what the customer is about to press.
  const [isInUse, setInUse] = useState(false);
  // Runs in the capture phase, before any child gets the touch, and returns false so that this
  // view never claims it and presses and scrolling still work. Once the sponsored products have
  // loaded there is nothing left to hold back, so later touches change nothing.
  const markListInUse = () => {
    if (isLoadingSponsored && !isLoadingSearch) setInUse(true);
    return false;
  };
  // While new sponsored products load, the state still has those of the previous search.
  const listed = useMergedProducts(isLoadingSponsored || isInUse ? none : sponsoredProducts, searchResult);

  // Reads `isCategoryResultPage` from the store at the time of the call, because `restart`
  // dispatches other actions just before and the rendered value would predate them.
  // `navigateToSearchResult` must be false, as it defaults to true and the results are already
  // open.
  const load = (page: { readonly cleanLastResults: boolean; readonly isPagination?: boolean }) =>
    dispatch(
      fetchProducts({
        ...page,
        searchTerm,
        isSearchByCategory: selectSearch(store.getState()).isCategoryResultPage,
        quantity: ZOVSearchEnum.RESULTS_PER_PAGE,
        searchFilters: criteria.filters,
        sortBy: criteria.sort,
        navigateToSearchResult: false,
      }),
    );
  const restart = () => {
    dispatch(cleanNextStartIndexToFetch());
    // Resets "no results": if only the previous filters excluded everything, the term has results again.
    dispatch(cleanSuggestedData());
    // A new search may show sponsored products again, as its list hasn't been touched yet.
    setInUse(false);
    load({ cleanLastResults: true });
  };
  useChange(criteria.filters, setFilters);
  // The modal's handlers don't load anything themselves; a changed filter or order leads to a new
  // search only through this line.
  useChange(criteria, restart);

  const nextPage = useNextPage({
    loaded: searchResult,
    isLoading: isLoadingSearch,
    isComplete: hasLoadedAllProducts || !searchTerm,
    // Keeps the pages loaded so far, unlike `restart`, which drops them.
    onLoad: () => load({ cleanLastResults: false, isPagination: true }),
  });

  const hasReported = useRef(false);
  // As an effect event it reads the latest results without being a dependency. The ref limits it
  // to one report per mounted term, so neither further pages nor changed filters report again. The
  // screen event gets the plain results, the search event the list including sponsored products.
  const reportFirst = useEffectEvent(() => {
    if (hasReported.current) return;
    hasReported.current = true;
    sendOpenScreenEvent(searchResult, categoryWithoutProducts);
    ProductAnalytics.searchProduct({ term: searchTerm, products: listed, productsCount: listed.length });
  });
  // Waits for the sponsored products as well, since `listed` leaves them out while they load.
  const isShown = searchResult.length > 0 && !isLoadingSearch && !isLoadingSponsored;
  useEffect(() => {
    if (isShown) reportFirst();
  }, [isShown]);

  // A failed first page with filters set also meets this condition, so the rendering below checks
  // `isNothingLoaded` first and offers a retry instead.
  const hasNoMatches = !isLoadingSearch && searchResult.length === 0 && criteria.filters.length > 0;

  const closeFilter = () => setFilterVisible(false);
  return (
    <View onStartShouldSetResponderCapture={markListInUse} style={styles.screen}>
      <ZOVStoreHeaderSubtitle
        hideBreadcrumbs
        history={[]}
        onFilterPress={() => setFilterVisible(true)}
        filterStyle={styleProps?.filterButton}
      />
      {isNothingLoaded ? (
        <LoadFailed onRetry={restart} />
      ) : hasNoMatches ? (
        <NoMatches onClean={clear} />
      ) : (
        <ProductSection
          data={listed}
          isLoading={isLoadingSearch}
          isLoadingSponsored={isLoadingSponsored}
          isWithoutSponsored={isInUse}
          currentPage={currentPage}
          renderNoSearchResult={() => (
            <SearchNotice
              searchTerm={searchTerm}
              suggestedTerm={suggestedTerm}
              isFallback={categoryWithoutProducts && searchResult.length > 0}
            />
          )}
          footer={nextPage.footer}
          onScroll={nextPage.onScroll}
          onEndReached={nextPage.onEndReached}
          styleProps={styleProps}
        />
      )}
      <ZOVFilterModal
        allowMultipleSelection
        visible={isFilterVisible}
        filters={sections}
        filterTypes={filterTypes}
        showTopSection={showFilterTopSection}
        onItemPress={setFilter}
        onFilterTypePress={(index) => {
          // Uses null rather than undefined for a missing order, because `fetchProducts` replaces
          // undefined with sorting by relevance.
          setSort(filterTypes[index]?.value ?? null);
          closeFilter();
        }}
        onCleanPress={clear}
        onApplyPress={closeFilter}
        onClosePress={closeFilter}
      />
    </View>
  );
}

/** Results of a search. Each shop's own screen adds its top bar and colours. */
export function ProductSearchResultScreenConnected(props: Props) {
  const dispatch = useAppDispatch();
  useEffect(
    () => () => {
      dispatch(cleanSearchFilter());
      // Otherwise a search for the corrected term wouldn't open its results.
      dispatch(cleanSuggestedData());
    },
    [dispatch],
  );
  // A link may start another search while the screen is open.
  return <Results key={props.searchTerm} {...props} />;
}

const useStyles = createStoreStyles({
  screen: { flex: 1 },
});
