/*
 * Runs the search page, whose text field sits in the top bar and talks to it through route params.
 * On mounting, the screen puts its handlers into those params; typed text comes back as
 * `searchTerm` and is also kept in a ref, from which suggestions and searches read it. The list
 * shows categories until there are suggestions for the entered term. Submitting or picking a
 * suggestion dispatches a search and shows a skeleton until the results cover this screen or
 * loading ends.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';

import { ProductAnalytics } from '@/analytics/events/ProductAnalytics';
import { useDebounce } from '@/components/hooks/useDebounce';
import type { ZOVListItemProps } from '@/components/lists/ZOVListItem';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVSearchEnum } from '@/core/enums/ZOVSearchEnum';
import type { CategoryProduct } from '@/core/models/CategoryProduct';
import type { ProductSuggestion } from '@/core/models/ProductSuggestion';
import { pushToCategoryDetail } from '@/core/navigation/ecomStack';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { ListSection } from '@/features/catalogue/products/list/ListSection';
import { SkeletonListPage } from '@/features/catalogue/products/list/SkeletonProducts';
import { resetSponsoredProducts } from '@/features/catalogue/sponsoredProducts/actions';

import {
  cleanSearchResultData,
  cleanSuggestions,
  fetchProducts,
  fetchSuggestions,
  onLoad,
  removeSelectedItemFromSuggestion,
} from '../actions';
import { selectSearch } from '../selectors';

/** Route params, shared with the field in the top bar. */
export interface SearchRouteParams {
  readonly searchTerm?: unknown;
  readonly onChangeText?: (text: string) => void;
  readonly onSearchPress?: () => void;
}

interface Entry {
  readonly id?: number | string;
  readonly name?: string | null;
}

export interface CategoryEntries {
  /** Shown while nothing is entered. */
  readonly categories: readonly Entry[];
  readonly onCategoryItemPress?: (id: number | string) => void;
  /** Whether pressing a category starts a search, which opens its results by itself. */
  readonly isCategorySearch?: boolean;
}

interface Props extends CategoryEntries {
  /** Anything but a string counts as no term. */
  readonly searchTerm: unknown;
  readonly updateNavigationParams: (params: SearchRouteParams) => void;
  readonly suggestionsResult: readonly ProductSuggestion[];
  readonly productsSuggestionsResult: readonly CategoryProduct[];
  readonly showSuggestionProducts?: boolean;
  readonly itemSuggestionQuantity?: number | undefined;
  readonly styleProps?: ZOVListItemProps<Entry>['styleProps'];
}

const TYPING_PAUSE_MS = 700;

/**
 * Other shops have no entry, so their scroll events carry an undefined origin.
 */
const origins: Partial<Record<ZOVEcomTypeEnum, string>> = {
  [ZOVEcomTypeEnum.STORE]: ZOVAppProductEnum.ECOM,
  [ZOVEcomTypeEnum.ADEGA]: ZOVAppProductEnum.ADEGA,
};

/** Suggests terms and products while the customer types, and opens the results. */
export function ProductSearchScreen({
  searchTerm,
  updateNavigationParams,
  onCategoryItemPress = pushToCategoryDetail,
  isCategorySearch = false,
  categories,
  suggestionsResult,
  productsSuggestionsResult,
  showSuggestionProducts = false,
  itemSuggestionQuantity = 0,
  styleProps,
}: Props) {
  const dispatch = useAppDispatch();
  const running = useAppSelector(selectCurrentRunning);
  const term = typeof searchTerm === 'string' ? searchTerm : '';
  // Holds the newest text at once, whereas `term` changes only with the next render. `press`
  // relies on this when it sets a term and submits it in the same call.
  const typed = useRef(term);
  const { isSearching, isCovered, startSearch } = useSearchState();

  const suggest = useCallback(() => {
    // The delayed call may come after the field was emptied: typing "vin" and clearing it within
    // 700 ms leaves '' here, and nothing is fetched.
    if (typed.current) dispatch(fetchSuggestions(typed.current, itemSuggestionQuantity));
  }, [dispatch, itemSuggestionQuantity]);
  const suggestLater = useDebounce(suggest, TYPING_PAUSE_MS);

  const setTerm = (text: string) => {
    typed.current = text;
    updateNavigationParams({ searchTerm: text });
  };
  const submit = () => {
    dispatch(resetSponsoredProducts());
    dispatch(
      fetchProducts({
        searchTerm: typed.current,
        quantity: ZOVSearchEnum.RESULTS_PER_PAGE,
        isSearchByCategory: false,
      }),
    );
    // The search must already count as loading in the next render, or `useSearchState` would end
    // the state at once; hence the dispatch comes first.
    startSearch();
  };

  // A layout effect runs before the browser or device paints, so the top bar's field gets its
  // handlers as early as possible.
  useLayoutEffect(() => {
    updateNavigationParams({
      searchTerm: term,
      onChangeText(text) {
        setTerm(text);
        if (text) {
          suggestLater();
          return;
        }
        dispatch(cleanSuggestions());
        // Also cancels the running search, whose results would open over the emptied field.
        dispatch(cleanSearchResultData());
      },
      onSearchPress: submit,
    });
    dispatch(onLoad());
    return () => void dispatch(cleanSearchResultData());
    // The field keeps the first handlers, which read everything from the ref.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);

  const { isLoadingSuggestedProducts } = useAppSelector(selectSearch);
  const hasProducts = showSuggestionProducts && productsSuggestionsResult.length > 0;
  // Not while a search is running or its results are open, since clearing would reset its loading state.
  const shouldClear = hasProducts && !term && !isSearching && !isCovered;
  useEffect(() => {
    if (shouldClear) dispatch(cleanSuggestions());
  }, [dispatch, shouldClear]);

  const hasReported = useRef(false);
  const reportScroll = () => {
    if (hasReported.current) return;
    hasReported.current = true;
    ProductAnalytics.sendOnProductSuggestionScroll({ appOrigin: running ? origins[running] : undefined });
  };

  // Has to stay below all hooks, since returning earlier would change their number between
  // renders.
  if (isSearching) return <SkeletonListPage />;

  const isSuggesting = !!term && suggestionsResult.length > 0;
  // The entered term comes first, and a suggestion that differs only in case is left out: "Vinho"
  // with "vinho" and "vinho tinto" gives "Vinho", "vinho tinto".
  const rows: readonly Entry[] = isSuggesting
    ? [{ name: term }, ...suggestionsResult.filter(({ name }) => name?.toLowerCase() !== term.toLowerCase())]
    : categories;
  const press = (_identifier: unknown, { id, name }: Entry) => {
    if (!isSuggesting) {
      // A category without an id can't be opened, so pressing it does nothing.
      if (id === undefined) return;
      onCategoryItemPress(id);
      if (isCategorySearch) startSearch();
      return;
    }
    dispatch(removeSelectedItemFromSuggestion(name ?? ''));
    // Must precede `submit`, which takes the term from the ref.
    setTerm(name ?? '');
    submit();
  };
  return (
    <ListSection
      data={rows}
      itemKey="name"
      onItemPress={press}
      styleProps={styleProps}
      shouldRenderSuggestedProducts={!!term && (hasProducts || (showSuggestionProducts && isLoadingSuggestedProducts))}
      suggestedProducts={productsSuggestionsResult}
      onSuggestedProductsScroll={reportScroll}
    />
  );
}

/** Tracks a search from the press until its results open or it fails. */
function useSearchState() {
  // The results open on top of this screen, which stays mounted and merely loses the focus.
  const isCovered = !useIsFocused();
  const { isLoadingSearch } = useAppSelector(selectSearch);
  const [isSearching, setSearching] = useState(false);
  // Setting state while rendering makes React render again before showing anything, so no outdated
  // skeleton appears. The check of `isSearching` keeps this from looping.
  if (isSearching && (isCovered || !isLoadingSearch)) setSearching(false);
  return { isSearching, isCovered, startSearch: () => setSearching(true) };
}
