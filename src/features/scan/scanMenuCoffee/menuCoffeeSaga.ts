/*
 * Loads the coffee menu of the current store and spreads the result over three slices. The raw
 * items become products with a picture address; their SKUs go to the cart, the grouped products to
 * the menu, and the availability with its reason to the store. A failure marks the menu as
 * unavailable and is then thrown on to `guarded`.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ZOVScanGoMenuMessages } from '@/core/enums/ZOVScanGoMenuMessages';
import { MenuCoffeeProduct } from '@/core/models/MenuCoffeeProduct';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { setCoffeeProductsId } from '@/features/scan/scanCart/actions';
import { pictureOf } from '@/features/scan/scanCart/normalize';
import { shouldEnableVirtualMenu } from '@/features/scan/scanStore/actions';
import { selectScanStoreId } from '@/features/scan/scanStore/selectors';

import { type CoffeeMenuByCategory, finishedFetchMenuCoffee, GET_MENU_COFFEE, getMenuCoffeeSuccess } from './actions';
import { MenuCoffeeService } from './MenuCoffeeService';

const { ACTIVE, INACTIVE, NOT_IMPLEMENTED } = ZOVScanGoMenuMessages;

const service = new MenuCoffeeService();

/**
 * The picture address is derived from the thumbnail path and set on the product, where the card
 * reads it as `uri`.
 */
function productOf(item: object) {
  const product = new MenuCoffeeProduct(item);
  product.uri = pictureOf(product.thumbPath);
  return product;
}

/**
 * Groups products while keeping their order, both within a category and by first appearance.
 * Products 1, 2 and 3 of categories A, B and A give A: [1, 3] and B: [2]. Names that are whole
 * numbers would come first, as in any JavaScript object.
 */
function byCategory(products: readonly MenuCoffeeProduct[]): CoffeeMenuByCategory {
  const menu = new Map<string, MenuCoffeeProduct[]>();
  for (const product of products) menu.set(product.category, [...(menu.get(product.category) ?? []), product]);
  return Object.fromEntries(menu);
}

/**
 * A null answer counts as an empty menu, which isn't an error: it ends as INACTIVE, not
 * NOT_IMPLEMENTED. The menu is stored before the availability flag is raised, so the screen finds
 * the products when it shows them.
 */
function* loadMenu() {
  const storeId = yield* select(selectScanStoreId);
  const answer = yield* call([service, service.getMenuCoffee], storeId ?? '');
  const products = (answer ?? []).map(productOf);
  yield* put(setCoffeeProductsId(products.map(({ sku }) => sku)));
  yield* put(getMenuCoffeeSuccess(byCategory(products)));
  const hasVirtualMenu = products.length > 0;
  yield* put(shouldEnableVirtualMenu({ hasVirtualMenu, errorText: hasVirtualMenu ? ACTIVE : INACTIVE }));
}

function* fetchMenu() {
  try {
    yield* loadMenu();
  } catch (error) {
    yield* put(shouldEnableVirtualMenu({ hasVirtualMenu: false, errorText: NOT_IMPLEMENTED }));
    // Thrown again so that `guarded` sees the error too. The `finally` block still runs first.
    throw error;
  } finally {
    yield* put(finishedFetchMenuCoffee());
  }
}

export function* menuCoffeeSaga() {
  // A newer request cancels the one in progress, so a late answer can't replace the menu of a
  // newer request.
  yield* takeLatest(GET_MENU_COFFEE, guarded(fetchMenu));
}
