/*
 * Loads the categories of the SAME_HOUR shop and then the first ten products of each, in parallel.
 * Everything is put in one success action, so nothing is shown before the slowest category has
 * answered. A category whose products fail stays in the list with none.
 */
import { all, call, put } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { reportHandled } from '@/core/http/reportHandled';
import { SessionEnded } from '@/core/http/SessionEnded';
import { readProducts } from '@/core/models/readProducts';
import { select } from '@/core/state';
import { type PriceQuery, selectPriceQuery } from '@/features/catalogue/products/selectors';

import { type CategoryRecord, fetchCategoriesSameHourSuccess } from './actions';
import { categoriesService } from './CategoriesService';

const { SAME_HOUR } = ZOVEcomTypeEnum;

async function firstProducts(prices: PriceQuery, link: string) {
  try {
    const { content } = await categoriesService.getProducts(SAME_HOUR, link, { ...prices, qt: 10, page: 1 });
    return readProducts(content?.products);
  } catch (error) {
    // An ended session fails the whole load, while other errors are reported and cost only this
    // category its products.
    if (error instanceof SessionEnded) throw error;
    reportHandled(error, 'products of a same-hour category');
    return [];
  }
}

/** Loads the categories of the same-hour store, each with its first products. */
export function* loadSameHourCategories() {
  const prices = yield* select(selectPriceQuery);
  const { content } = yield* call([categoriesService, categoriesService.getCategories], {
    storeId: prices.storeId,
    showSub: true,
    ecomType: SAME_HOUR,
  });
  // A response without content becomes an empty list, which still ends in the success action.
  const records = (content ?? []) as readonly CategoryRecord[];
  const products = yield* all(records.map(({ uiLink }) => call(firstProducts, prices, uiLink ?? '')));
  // The all effect returns results in the order of its calls, so products[i] belongs to
  // records[i], and firstProducts gives an array whenever it returns.
  yield* put(fetchCategoriesSameHourSuccess(records.map((record, i) => ({ ...record, products: products[i]! }))));
}
