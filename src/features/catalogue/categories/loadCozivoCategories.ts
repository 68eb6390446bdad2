/*
 * Loads the home of a COZIVO_ORDERS category and the showcases of its subcategories, twelve
 * products each. Showcases are cached in the state by category id, and a failed one is cached
 * without its loaded mark, so a later call requests only what is still absent. One failed
 * subcategory does not fail the page, but an ended session does.
 */
import { all, call, put } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { reportHandled } from '@/core/http/reportHandled';
import { SessionEnded } from '@/core/http/SessionEnded';
import { readProducts } from '@/core/models/readProducts';
import { select } from '@/core/state';
import { type PriceQuery, selectPriceQuery } from '@/features/catalogue/products/selectors';

import {
  cleanCozivoOrderSubcatProducts,
  type fetchCategorieOrderCozivo,
  fetchCategorieOrderCozivoSuccess,
  fetchOrderCozivoSubcatProductsFailed,
  fetchOrderCozivoSubcatProductsShowcase,
  fetchOrderCozivoSubcatProductsSucess,
  type resetCozivoOrderCategoryPage,
  saveCozivoSubcatsShowcase,
  type Showcase,
} from './actions';
import { categoriesService } from './CategoriesService';
import { selectCozivoCategories } from './selectors';

const getPage = (prices: PriceQuery, link: string) =>
  categoriesService.getProducts(ZOVEcomTypeEnum.COZIVO_ORDERS, link, { ...prices, qt: 12, page: 1 });

export function* loadCozivoHome({ payload }: ReturnType<typeof fetchCategorieOrderCozivo>) {
  const { content } = yield* call(getPage, yield* select(selectPriceQuery), payload.category);
  yield* put(fetchCategorieOrderCozivoSuccess({ ...content, products: readProducts(content?.products) }));
}

/** Returns the subcategory unchanged when its request fails, so that the next call retries it. */
async function loadShowcase(prices: PriceQuery, showcase: Showcase): Promise<Showcase> {
  // A loaded showcase comes back without a request, which makes it cheap to run the whole saved
  // list through here again.
  if (showcase.loaded) return showcase;
  const { id, name, uiLink } = showcase;
  try {
    const { content } = await getPage(prices, uiLink);
    // A response without content still counts as loaded, with 0 elements and whatever readProducts
    // makes of undefined, so it is not requested again.
    const { totalElements = 0 } = content ?? {};
    return { id, name, uiLink, products: readProducts(content?.products), loaded: true, totalElements };
  } catch (error) {
    // Rethrown because an ended session concerns the whole page; the error makes the surrounding
    // all effect fail too.
    if (error instanceof SessionEnded) throw error;
    reportHandled(error, 'dishes of a category');
    return showcase;
  }
}

const isLoaded = ({ loaded }: Showcase) => !!loaded;

/** Loads the first products of each subcategory on a page, unless they are cached. */
export function* loadShowcases({ payload: { category } }: ReturnType<typeof fetchOrderCozivoSubcatProductsShowcase>) {
  const { id, subCategory } = category;
  const { showCaseCategories } = yield* select(selectCozivoCategories);
  const saved = showCaseCategories[id] ?? [];
  // A saved list shorter than the subcategories is not used: with 2 saved of 3, all 3 are loaded
  // from subCategory.
  const isSaved = saved.length >= subCategory.length;
  if (isSaved && saved.every(isLoaded)) {
    yield* put(fetchOrderCozivoSubcatProductsSucess(saved));
    return;
  }
  const prices = yield* select(selectPriceQuery);
  // The results keep the order of the input. With one loaded and one failed showcase saved, only
  // the second sends a request.
  const showcases = yield* all((isSaved ? saved : subCategory).map((showcase) => call(loadShowcase, prices, showcase)));
  // One loaded showcase is enough for success: with 1 of 3 loaded, the page receives all three,
  // two of them without products from this load.
  if (showcases.length > 0 && !showcases.some(isLoaded)) {
    yield* put(fetchOrderCozivoSubcatProductsFailed());
    return;
  }
  yield* put(fetchOrderCozivoSubcatProductsSucess(showcases));
  yield* put(saveCozivoSubcatsShowcase({ categoryId: id, subCategoriesWithProducts: showcases }));
}

export function* resetShowcases({ payload }: ReturnType<typeof resetCozivoOrderCategoryPage>) {
  // The clean goes first because a fully cached category is answered without a request, and a
  // later clean would follow that answer.
  yield* put(cleanCozivoOrderSubcatProducts());
  yield* put(fetchOrderCozivoSubcatProductsShowcase(payload.category));
}
