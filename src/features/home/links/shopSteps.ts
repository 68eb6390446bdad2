import { call, put } from 'typed-redux-saga';

import { searchStoreProductById } from '@/core/shop/requests';
import { cleanPagedProductsData, fetchPagedProducts, fetchProducts } from '@/features/catalogue/search/actions';
import { fetchS3, fetchS3Adega } from '@/features/catalogue/specialProduct/actions';
import { fetchOrder } from '@/features/orders/myOrders/actions';
import { withEcom } from '@/utils/withEcom';

const CATEGORY = '/categoria';

const partOf = (path: string, at: number) =>
  path
    .replace(/[?#].*/s, '')
    .split('/')
    .at(at);

/** A part of the path, counted from the "/" that it begins with. */
function segment(path: string, at: number) {
  const found = partOf(path, at);
  if (!found) throw new Error('the link names nothing to open');
  return found;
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

// Where the paths of a shop's orders name one.
const orderPlaces: Readonly<Record<string, number>> = { user: 4, 'user-info': 3 };

export const namesOrder = (key: string, path: string) =>
  Object.hasOwn(orderPlaces, key) && !!partOf(path, orderPlaces[key]!);

// Reloads an order that is already open: the link means that it has changed.
function* openOrder(path: string) {
  yield* put(fetchOrder({ orderId: segment(path, orderPlaces.user!), navigate: true }));
}

function* openWineStoreOrder(path: string) {
  yield* put(fetchOrder({ orderId: segment(path, orderPlaces['user-info']!), navigate: true }));
}

/** What a link opens in the shop, by its key; nothing more than the shop itself for the others. */
export const shopSteps: Readonly<Record<string, (path: string) => Generator<unknown, void, unknown>>> = {
  categoria: openCategory,
  secoes: openCategory,
  produto: openProduct,
  especial: openSpecials,
  user: openOrder,
  'user-info': openWineStoreOrder,
};
