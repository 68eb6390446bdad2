/*
 * Loads one page of a category's products and stores it with the filters and breadcrumbs that came
 * along. A category link is split into path and query, the page is fetched for the current shop
 * and store, and then the list's screen is opened if the action asks for it. The exported saga
 * wraps this in cancellation and tells the customer about failures that would otherwise leave a
 * press without effect.
 */
import { call, put } from 'typed-redux-saga';

import { ProductAnalytics } from '@/analytics/events/ProductAnalytics';
import { ToastrService } from '@/core/app/ToastrService';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { SessionEnded } from '@/core/http/SessionEnded';
import { readProducts } from '@/core/models/readProducts';
import { pushToCozivoOrderProductsList } from '@/core/navigation/cozivoOrdersStack';
import { pushToProductsList } from '@/core/navigation/ecomStack';
import { pushToSameHourProductsList } from '@/core/navigation/sameHourStack';
import { cancelWhen } from '@/core/saga';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { categoriesService } from '@/features/catalogue/categories/CategoriesService';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';
import { decoded } from '@/utils/decoded';

import {
  ACTION_CLEAN_PAGED_PRODUCTS_DATA,
  ACTION_FETCH_PAGED_PRODUCTS,
  type fetchPagedProducts,
  fetchPagedProductsSuccess,
  hasLoadedAllProducts,
} from './actions';

const PAGE_SIZE = 10;

/**
 * Partial: for a shop type without an entry, the products load but no screen opens.
 */
const openList: Partial<Record<ZOVEcomTypeEnum, typeof pushToProductsList>> = {
  [ZOVEcomTypeEnum.STORE]: pushToProductsList,
  [ZOVEcomTypeEnum.ADEGA]: pushToProductsList,
  [ZOVEcomTypeEnum.SAME_HOUR]: pushToSameHourProductsList,
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: pushToCozivoOrderProductsList,
};

/** Parses a category's link. A filter's query may follow that of the category, as in "/bebidas?a=1?ftr=2". */
function parseLink(link: string) {
  // Splits at every "?" and "&", so the example gives the path "/bebidas" and the query { a: '1',
  // ftr: '2' }.
  const [path = '', ...pairs] = link.split(/[?&]/);
  // Drops the empty pieces left by a trailing or doubled separator.
  const query = pairs.filter(Boolean).map((pair) => {
    const [key = '', ...value] = pair.split('=');
    // Only the first "=" separates key and value; "a=b=c" gives "b=c" for a.
    return [key, decoded(value.join('='))];
  });
  // If a key occurs twice, the later one wins, so a filter's query overrides that of the category.
  return { path, query: Object.fromEntries(query) as Readonly<Record<string, string>> };
}

function* loadPage({ payload }: ReturnType<typeof fetchPagedProducts>) {
  const {
    categoryLink,
    subcategory,
    page: lastPage = -1,
    quantity,
    filterParam,
    analyticsShowcaseData,
    navigateToProductsList = true,
    selectedFilters,
  } = payload;
  const running = (yield* select(selectCurrentRunning)) ?? ZOVEcomTypeEnum.STORE;
  const user = yield* select(selectUser);
  const storeId = yield* select(selectSalesStoreId);
  const { path, query } = parseLink(categoryLink);
  // Pages count from 0 here. With no page given, `lastPage` is -1 and the first page is loaded.
  const page = lastPage + 1;

  // The link's query comes first, so the store, page and size set here replace parameters of the
  // same name. `s` is added only for a given sort order; otherwise one in the link stays in force.
  // A quantity of 0 also falls back to `PAGE_SIZE`.
  const { content } = yield* call([categoriesService, categoriesService.getProducts], running, path, {
    ...query,
    storeId,
    p: page,
    qt: quantity || PAGE_SIZE,
    isRuvix: user?.ruvix,
    ...(filterParam && { s: filterParam }),
  });
  // Throws before anything is stored or opened, so the list stays as it was.
  if (!content) throw new Error(`the category ${path} has no content`);
  const products = readProducts(content.products);
  // The service names the innermost category first, while the crumbs start at the top, as in
  // Mercearia, Conservas.
  const crumbs = (content.categories ?? []).map(({ name, uiLink }) => ({ name, link: uiLink })).toReversed();

  // With 3 pages in total, page 2 is the last one (2 >= 3 - 1). A missing total counts as 0, so
  // the first page then ends the list.
  if (page >= (content.totalPages ?? 0) - 1) yield* put(hasLoadedAllProducts());
  // Includes the query, which the next pages need, too.
  if (navigateToProductsList) openList[running]?.(categoryLink, subcategory, analyticsShowcaseData);
  // Analytics counts pages from 1.
  ProductAnalytics.sponsoredCategories({
    products,
    page: page + 1,
    selectedFilters: selectedFilters as Parameters<typeof ProductAnalytics.sponsoredCategories>[0]['selectedFilters'],
    appOrigin: ZOVAppProductEnum.ECOM,
    category: path,
  });
  yield* put(fetchPagedProductsSuccess(products, content.sideBarMenu?.navList ?? [], crumbs));
}

/** Loads the next page of a category, or cancels it if the list is restarted meanwhile. */
export function* loadCategoryPage(action: ReturnType<typeof fetchPagedProducts>) {
  try {
    // Asking for another page also cancels the one on its way, so a late answer can't be added to
    // a list it wasn't requested for.
    yield* call(cancelWhen(loadPage, [ACTION_FETCH_PAGED_PRODUCTS, ACTION_CLEAN_PAGED_PRODUCTS_DATA]), action);
  } catch (error) {
    // The customer has pressed a category, and no list opens.
    if ((action.payload.navigateToProductsList ?? true) && !(error instanceof SessionEnded)) {
      // Loading more of an open list shows no toast, nor does an ended session. The default of
      // true has to match the one in `loadPage`.
      ToastrService.show('error:connection');
    }
    // Passed on even after the toast, so the caller still learns of the failure.
    throw error;
  }
}
