/*
 * Connects the lists of a category, the offers and the best sellers to one `ListPage`. Each
 * component reads its own slice, hands the loaded products and paging state down, and turns the
 * page's callbacks into actions. A restart cleans the slice and then loads without a page number;
 * for the next page, the last loaded one is passed along. `lists` picks the component by list
 * type, which is why they all take the same props.
 */
import type { ComponentType } from 'react';

import { ProductAnalytics } from '@/analytics/events/ProductAnalytics';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVProductsListTypeEnum } from '@/core/enums/ZOVProductsListTypeEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';
import * as bestSellerActions from '@/features/catalogue/bestSellers/actions';
import { selectBestSellers } from '@/features/catalogue/bestSellers/selectors';
import * as offerActions from '@/features/catalogue/offers/actions';
import { selectOffers } from '@/features/catalogue/offers/selectors';
import { cleanPagedProductsData, type Crumb, fetchPagedProducts } from '@/features/catalogue/search/actions';
import { selectSearch } from '@/features/catalogue/search/selectors';

import { ListPage } from './ListPage';
import type { ListShop } from './listShops';
import type { ListChoice } from './useListChoice';

/**
 * All three lists get these props, though only the category's list reads `categoryLink`.
 */
interface Props {
  readonly shop: ListShop;
  readonly categoryLink: string;
}

// Must match the first page, which is loaded before a list opens.
const PRODUCTS_PER_PAGE = 10;
/**
 * The first page, the later ones and the reload on leaving all use this size, so that page numbers
 * count the same products.
 */
const BEST_SELLERS_PER_PAGE = 12;
const offersCrumbs: readonly Crumb[] = [{ name: 'productslistscreen:offers:crumbs:name', link: '' }];
const bestSellersCrumbs: readonly Crumb[] = [{ name: 'filter:text:sort:desc-sold', link: '' }];

/** Offers and best sellers have a single URL each, so that subcategories are filters in its query, too. */
const queryOf = ({ subcategory, filter }: Partial<ListChoice>) => (filter ?? subcategory)?.url;

/**
 * Here subcategories and filters change the link that is fetched, whereas the other lists pass
 * them as a query.
 */
function CategoryList({ shop, categoryLink }: Props) {
  const dispatch = useAppDispatch();
  const { productsList, filters, crumbs, lastFetchedPage, isFetchingMoreProducts, hasLoadedAllProducts } =
    useAppSelector(selectSearch);

  // A subcategory's `uiLink` replaces the list's link, and a filter's URL is appended: `/a` with
  // subcategory `/a/b` and filter `?f=1` gives `/a/b?f=1`.
  const linkOf = ({ link = categoryLink, subcategory, filter }: ListChoice) =>
    (subcategory?.uiLink ?? link) + (filter?.url ?? '');
  const load = (choice: ListChoice, page?: number) =>
    dispatch(
      fetchPagedProducts({
        categoryLink: linkOf(choice),
        page,
        quantity: PRODUCTS_PER_PAGE,
        filterParam: choice.sort,
        selectedFilters: choice.ticked,
        navigateToProductsList: false,
      }),
    );
  const reportReturn = (choice: ListChoice) => {
    // An empty list has nothing to report, for example when its first page hasn't loaded yet.
    if (!shop.reportsReturn || productsList.length === 0) return;
    // `lastFetchedPage` counts from 0, so that the first page is reported as 1.
    ProductAnalytics.sponsoredCategories({
      products: productsList,
      page: lastFetchedPage + 1,
      selectedFilters: choice.ticked,
      appOrigin: ZOVAppProductEnum.ECOM,
      category: linkOf(choice),
      isCurrent: true,
    });
  };
  return (
    <ListPage
      shop={shop}
      products={productsList}
      filters={filters}
      crumbs={crumbs}
      lastPage={lastFetchedPage}
      isFetching={isFetchingMoreProducts}
      isComplete={hasLoadedAllProducts}
      onRestart={(choice) => {
        // `SearchReducer` appends each loaded page, so without this the products of the former
        // choice would stay at the top. It also sets the last page back to -1 and clears the flag
        // that marks the list as complete.
        dispatch(cleanPagedProductsData());
        load(choice);
      }}
      onNextPage={(choice) => load(choice, lastFetchedPage)}
      onReturn={reportReturn}
    />
  );
}

function OffersList({ shop }: Props) {
  const dispatch = useAppDispatch();
  const { offer, filters, lastFetchedPageOffer, isFetchingMoreOffers, hasLoadedAllOffers } =
    useAppSelector(selectOffers);
  const clean = () => dispatch(offerActions.cleanData());
  // A filter wins over a subcategory in the query. The page size depends on the shop: 15 in
  // `groceryLists`, 12 in `departmentLists`.
  const load = (choice: ListChoice, page?: number) =>
    dispatch(offerActions.loadOffers(queryOf(choice), page, shop.offersPerPage, choice.sort));
  return (
    <ListPage
      shop={shop}
      products={offer}
      filters={filters}
      crumbs={offersCrumbs}
      lastPage={lastFetchedPageOffer}
      isFetching={isFetchingMoreOffers}
      isComplete={hasLoadedAllOffers}
      onRestart={(choice) => {
        clean();
        load(choice);
      }}
      onNextPage={(choice) => load(choice, lastFetchedPageOffer)}
      // Drops the filtered offers: the shortcut opens the list as it is, after the shop's home has reloaded it.
      onLeaveChanged={clean}
    />
  );
}

function BestSellersList({ shop }: Props) {
  const dispatch = useAppDispatch();
  const { bestSeller, filters, lastFetchedPageBestSeller, isFetchingMoreBestSellers, hasLoadedAllBestSellers } =
    useAppSelector(selectBestSellers);
  // `Partial` allows `load({})`, which passes no query, page or sort order.
  const load = (choice: Partial<ListChoice>, page?: number) =>
    dispatch(bestSellerActions.loadBestSellers(queryOf(choice), page, BEST_SELLERS_PER_PAGE, choice.sort));
  return (
    <ListPage
      shop={shop}
      products={bestSeller}
      filters={filters}
      crumbs={bestSellersCrumbs}
      lastPage={lastFetchedPageBestSeller}
      isFetching={isFetchingMoreBestSellers}
      isComplete={hasLoadedAllBestSellers}
      onRestart={(choice) => {
        dispatch(bestSellerActions.cleanData());
        load(choice);
      }}
      onNextPage={(choice) => load(choice, lastFetchedPageBestSeller)}
      // Reloads the best sellers: the shortcut opens the list as it is, and the shop's home loads it only once.
      onLeaveChanged={() => load({})}
    />
  );
}

/** Component for each type of product list. */
export const lists: Readonly<Record<ZOVProductsListTypeEnum, ComponentType<Props>>> = {
  [ZOVProductsListTypeEnum.DEFAULT]: CategoryList,
  [ZOVProductsListTypeEnum.OFFERS]: OffersList,
  [ZOVProductsListTypeEnum.BEST_SELLER]: BestSellersList,
};
