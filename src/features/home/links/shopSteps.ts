import { call, put } from 'typed-redux-saga';

import { searchStoreProductById } from '@/core/shop/requests';
import { withEcom } from '@/core/shop/withEcom';
import { cleanPagedProductsData, fetchPagedProducts, fetchProducts } from '@/features/catalogue/search/actions';
import { fetchS3, fetchS3Adega } from '@/features/catalogue/specialProduct/actions';
import { fetchOrder } from '@/features/orders/myOrders/actions';
import { decoded } from '@/utils/decoded';

const CATEGORY = '/categoria';

const partOf = (path: string, at: number) =>
  path
    .replace(/[?#].*/s, '')
    .split('/')
    .at(at);

/** Returns a segment of the path, decoded: phones encode addresses. Index 0 is the empty text before the first "/". */
function segment(path: string, at: number) {
  const found = partOf(path, at);
  if (!found) throw new Error('the link names nothing to open');
  return decoded(found);
}

function* openCategory(path: string) {
  const start = path.indexOf(CATEGORY);
  const categoryLink = start < 0 ? path : path.slice(start + CATEGORY.length);
  function* inGrocery() {
    yield* put(cleanPagedProductsData());
    yield* put(fetchPagedProducts({ categoryLink }));
  }
  function* inWineStore() {
    const searchTerm = segment(categoryLink, -1);
    yield* put(fetchProducts({ searchTerm, quantity: 10, cleanLastResults: true, isSearchByCategory: true }));
  }
  yield* withEcom(call(inGrocery), call(inWineStore));
}

function* openProduct(path: string) {
  const productId = Number(segment(path, 2));
  if (!Number.isSafeInteger(productId)) throw new Error('the link names no product');
  yield* put(searchStoreProductById({ productId }));
}

function* openSpecials(path: string) {
  const category = segment(path, 2);
  function* inGrocery() {
    yield* put(fetchS3({ category }));
  }
  function* inWineStore() {
    yield* put(fetchS3Adega({ category }));
  }
  yield* withEcom(call(inGrocery), call(inWineStore));
}

// Index of the order id in the path, by link key.
const orderPlaces: Readonly<Record<string, number>> = { user: 4, 'user-info': 3 };

export const namesOrder = (key: string, path: string) =>
  Object.hasOwn(orderPlaces, key) && !!partOf(path, orderPlaces[key]!);

// Fetches the order even if it is already open: a link usually means that it has changed.
function* openOrder(path: string) {
  yield* put(fetchOrder({ orderId: segment(path, orderPlaces.user!), navigate: true }));
}

function* openWineStoreOrder(path: string) {
  yield* put(fetchOrder({ orderId: segment(path, orderPlaces['user-info']!), navigate: true }));
}

/** Opens a link's target within the shop, by key. Other keys open the shop's home only. */
export const shopSteps: Readonly<Record<string, (path: string) => Generator<unknown, void, unknown>>> = {
  categoria: openCategory,
  secoes: openCategory,
  produto: openProduct,
  especial: openSpecials,
  user: openOrder,
  'user-info': openWineStoreOrder,
};
