/*
 * Shows a paged product list, either of one category or of the store's offers, chosen by the
 * route's listType. Both variants feed the same ListPage from their own part of the state and
 * answer its two requests: onRestart empties the list and loads from the beginning, onNextPage
 * loads what follows the last page fetched. The screen itself reports the visit once and empties
 * the list it showed when it goes away.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useStore } from 'react-redux';

import { ProductAnalytics } from '@/analytics/events/ProductAnalytics';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVProductsListTypeEnum } from '@/core/enums/ZOVProductsListTypeEnum';
import type { ProductsListParams } from '@/core/navigation/shopParams';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { withCart } from '@/features/cart/sheet/withCart';
import { cleanData, loadOffers } from '@/features/offers/actions';
import { cleanPagedProductsData, type Crumb, fetchPagedProducts } from '@/features/search/actions';
import { selectSearch } from '@/features/search/selectors';
import { storeTopBar } from '@/features/storeHome/components/header/storeTopBar';
import { getErpCode } from '@/utils/delivery';

import { ListPage } from './ListPage';
import type { ListChoice } from './useListChoice';

/**
 * Products asked for per request.
 */
const PAGE_SIZE = 10;
/**
 * Kept outside the component, so that ListPage gets the same array at each render.
 */
const offersCrumbs: readonly Crumb[] = [{ name: 'productslistscreen:offers:crumbs:name', link: '' }];

/** Reports the products as seen at each visit. */
function useListReport(category: string) {
  // Read from the store at the moment of focus instead of through a selector; pages that arrive
  // during a visit therefore do not report again.
  const store = useStore<RootState>();
  useFocusEffect(
    useCallback(() => {
      const { productsList: products, lastFetchedPage } = selectSearch(store.getState());
      // Nothing has been seen while the list is empty, such as before the first page arrives.
      if (products.length === 0) return;
      // Reports one more than the stored page: a lastFetchedPage of 2 goes out as 3.
      const page = lastFetchedPage + 1;
      const appOrigin = ZOVAppProductEnum.ECOM;
      ProductAnalytics.sponsoredCategories({ products, page, appOrigin, category, isCurrent: true });
    }, [category, store]),
  );
}

function CategoryList({ categoryLink }: { readonly categoryLink: string }) {
  const dispatch = useAppDispatch();
  const { productsList, filters, crumbs, lastFetchedPage, isFetchingMoreProducts, hasLoadedAllProducts } =
    useAppSelector(selectSearch);
  useListReport(categoryLink);

  // The choice's own link replaces the category's, and the filter's url is appended to it: link
  // 'a' with filter url 'b' asks for 'ab'. Without a page the request stands for a fresh start.
  const load = ({ link = categoryLink, filter, sort, ticked }: ListChoice, page?: number) =>
    dispatch(
      fetchPagedProducts({
        categoryLink: link + (filter?.url ?? ''),
        page,
        quantity: PAGE_SIZE,
        filterParam: sort,
        selectedFilters: ticked,
        navigateToProductsList: false,
      }),
    );
  return (
    <ListPage
      products={productsList}
      filters={filters}
      crumbs={crumbs}
      lastPage={lastFetchedPage}
      isFetching={isFetchingMoreProducts}
      isComplete={hasLoadedAllProducts}
      onRestart={(choice) => {
        // Cleaning has to come before the request; the other way round it would run over the state
        // that the new request had just set.
        dispatch(cleanPagedProductsData());
        load(choice);
      }}
      onNextPage={(choice) => load(choice, lastFetchedPage)}
    />
  );
}

/**
 * Of a choice, the offers take the filter and the sort order; a link or ticked filters have no
 * effect here.
 */
function OffersList() {
  const dispatch = useAppDispatch();
  const { offer, filters, lastFetchedPageOffer, isFetchingMoreOffers, hasLoadedAllOffers } = useAppSelector(
    (state) => state.offers,
  );
  return (
    <ListPage
      products={offer}
      filters={filters}
      crumbs={offersCrumbs}
      lastPage={lastFetchedPageOffer}
      isFetching={isFetchingMoreOffers}
      isComplete={hasLoadedAllOffers}
      onRestart={({ filter, sort }) => {
        dispatch(cleanData());
        // A restart passes null for page and size, unlike the next page below, which sends the
        // last page and PAGE_SIZE.
        dispatch(loadOffers(filter?.url, null, null, sort));
      }}
      onNextPage={({ filter, sort }) => dispatch(loadOffers(filter?.url, lastFetchedPageOffer, PAGE_SIZE, sort))}
    />
  );
}

/** The products of a category, or the offers of the store. */
function ProductsListScreen({ route, sendToAnalytics }: ScreenProps<ProductsListParams>) {
  const dispatch = useAppDispatch();
  // Params may be missing altogether; the screen then shows a category list with an empty link.
  const { listType, categoryLink = '', analyticsShowcaseData } = route.params ?? {};
  const isOffers = listType === ZOVProductsListTypeEnum.OFFERS;
  const storeId = useAppSelector(getErpCode);

  useEffect(() => {
    // The showcase data is spread last, so a storeId in it would take precedence over the current
    // one.
    sendToAnalytics({ storeId, ...analyticsShowcaseData });
    // Once, with what led here.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);
  // The cleanup holds the isOffers it was made with, so after a switch between the two kinds it
  // empties the list that was shown, not the one that comes.
  useEffect(
    () => () => {
      dispatch(isOffers ? cleanData() : cleanPagedProductsData());
    },
    [dispatch, isOffers],
  );

  // Another category begins with none of the choices made in the last one.
  return isOffers ? <OffersList /> : <CategoryList key={categoryLink} categoryLink={categoryLink} />;
}

export const ProductsListScreenConnected = withCart(
  withBaseScreen<ProductsListParams>(ProductsListScreen, {
    shouldRenderAbsoluteNoLocationStripe: false,
    topBar: storeTopBar,
  }),
);
