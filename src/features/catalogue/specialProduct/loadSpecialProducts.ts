/*
 * Loads one page of a special's products and puts it in the store with prices and filter sections.
 * Term, page, sort order and chosen filters come from the `specialProduct` slice, so an action
 * must have updated that slice before this saga runs. The running shop and the search settings
 * decide which department filter is sent and which filter groups are blocked. The page size and
 * the total reported by the search then tell whether the list is complete.
 */
import { call, put } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { FilterSection } from '@/core/models/FilterSection';
import { sellerFilter } from '@/core/models/products';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { IS_RU } from '@/environments/brand';
import { selectUser } from '@/features/account/customer/selectors';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';
import { createFiltersList, departmentFilters, type FilterGroup } from '@/features/catalogue/search/filters';
import { priceFoundProducts } from '@/features/catalogue/search/priceFoundProducts';
import { SearchService } from '@/features/catalogue/search/SearchService';
import { withTrackingId } from '@/features/catalogue/search/searchSteps';
import { selectSearchSettings } from '@/features/catalogue/search/selectors';

import {
  categorieHasAllProducts,
  fetchSpecialProductsSuccess,
  hasLoadedAllProducts,
  type SpecialFilter,
} from './actions';

const PAGE_SIZE = 12;
const service = new SearchService();

/**
 * Copies the group's id and type onto each value, so a selected item still tells which group it
 * belongs to.
 */
const toSection = ({ id: parentId, name, type, values }: FilterGroup): FilterSection<SpecialFilter> => ({
  id: parentId,
  title: name,
  navItemList: values.map((value) => ({
    ...value,
    title: value.name,
    number: value.count,
    enable: true,
    parentId,
    type,
  })),
});

/** Loads the next page of the selected term, with the prices of the customer's store. */
export function* loadSpecialProducts() {
  const { selectedSubCategory, currentPage, sortOption, selectedFilters } = yield* select(
    (state) => state.specialProduct,
  );
  const isWineStore = (yield* select(selectCurrentRunning)) === ZOVEcomTypeEnum.ADEGA;
  const settings = yield* select(selectSearchSettings);
  const department = isWineStore ? settings.filterDepartmentAdega : IS_RU ? settings.filterDepartmentRU : '';
  const filters = departmentFilters(department ?? '', selectedFilters);

  const answer = yield* call([service, service.hotSites], {
    name: selectedSubCategory,
    resultsPerPage: PAGE_SIZE,
    page: currentPage,
    sortBy: sortOption,
    filters,
    userId: (yield* select(selectUser))?.id,
    salesChannel: yield* select(selectSalesStoreId),
  });
  // An empty page ends the list rather than failing it; only on page 1 is
  // `categorieHasAllProducts` put first.
  if (!answer.products?.length) {
    if (currentPage === 1) yield* put(categorieHasAllProducts());
    yield* put(hasLoadedAllProducts());
    return;
  }
  const { filterIdBlockList = [], blockedFilterAdega, discountFilter, categoryFilter, soldByFilter } = settings;
  const blocked = isWineStore && blockedFilterAdega ? [...filterIdBlockList, blockedFilterAdega] : filterIdBlockList;
  const groups = createFiltersList(answer.filters, blocked, discountFilter, categoryFilter) ?? [];
  const found = answer.products.map(withTrackingId);
  const products = yield* priceFoundProducts(found, sellerFilter(filters, soldByFilter));
  yield* put(fetchSpecialProductsSuccess(products, groups.map(toSection)));
  // With 30 products, page 2 covers 24 and leaves more, while page 3 covers 36 and ends the list.
  // A missing size counts as 0, which ends it at once. `currentPage` is the value read before the
  // request.
  if ((answer.size ?? 0) <= currentPage * PAGE_SIZE) yield* put(hasLoadedAllProducts());
}
