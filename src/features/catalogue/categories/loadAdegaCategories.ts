/*
 * Loads the wine store's banners in parallel and, once they are in the state, asks for the
 * products of their categories.
 */
import { all, call, put } from 'typed-redux-saga';

import { select } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';
import { fetchProductByCategory } from '@/features/catalogue/search/actions';

import { fetchCategoriesAdegaSuccess } from './actions';
import { categoriesService } from './CategoriesService';
import { selectWineCategories } from './selectors';

const KEYS = ['adega-arroba-mobile-01', 'adega-arroba-mobile-02', 'adega-arroba-mobile-03'];

/** Loads the three categories that the wine store shows as banners. */
export function* loadAdegaCategories() {
  const storeId = yield* select(selectSalesStoreId);
  const user = yield* select(selectUser);
  // `all` keeps the order of KEYS. A null `ruvix` becomes undefined, so the service's default of
  // true applies.
  const answers = yield* all(
    KEYS.map((key) =>
      call([categoriesService, categoriesService.getCategoriesAdega], storeId, key, user?.ruvix ?? undefined),
    ),
  );
  // Uses the first entry of each answer. Returning [] drops an incomplete one, so fewer than three
  // categories may result.
  const categories = answers.flatMap(({ content }) => {
    const { link, mediaPath } = content?.[0] ?? {};
    return link && mediaPath ? [{ link, mediaPath, categoryName: link.split('/').at(-1)! }] : [];
  });
  yield* put(fetchCategoriesAdegaSuccess(categories));
}

export function* loadAdegaProducts() {
  const categories = yield* select(selectWineCategories);
  // Without any banner there is no category to search, so no product request is made.
  if (categories.length > 0) yield* put(fetchProductByCategory());
}
