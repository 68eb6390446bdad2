/*
 * Changes the products of the open cart: adds units, lowers a quantity, deletes a line or empties
 * a basket. Each handler reads the cart from the state, sends a request that depends on the shop,
 * turns the answer into a whole cart with groupFrom and puts that cart in a success action. Errors
 * aren't caught here: they reach the matching show...Failed saga, which informs the customer and
 * puts the failure action. Lowering and deleting share requestQuantity and also their success and
 * failure actions.
 */
import { call, put } from 'typed-redux-saga';

import { ProductAnalytics } from '@/analytics/events/ProductAnalytics';
import { ToastrService } from '@/core/app/ToastrService';
import { ZOVProductTypeEnum } from '@/core/enums/ZOVProductTypeEnum';
import { hasNoResponse, refusalOf } from '@/core/http/refusal';
import type { BasketGroup } from '@/core/models/BasketGroup';
import type { CartProduct } from '@/core/models/CartProduct';
import { getCurrentRoute } from '@/core/navigation/navigate';
import { selectProvided } from '@/core/provided';
import { select } from '@/core/state';
import { NALToggleService } from '@/core/toggles/NALToggleService';

import {
  type addProduct as addProductAction,
  addProductFailed,
  addProductSuccess,
  type deleteBasketProducts,
  deleteBasketProductsFailed,
  deleteBasketProductsSuccess,
  type deleteProduct,
  productAdded,
  type removeProduct as removeProductAction,
  removeProductFailed,
  removeProductSuccess,
  stockLimitReached,
} from '../actions';
import { CartService } from '../CartService';
import { MarketplaceCartService } from '../MarketplaceCartService';
import { OldDepartmentCartService } from '../OldDepartmentCartService';
import { selectBasketGroup, selectOpenCart } from '../selectors';
import { inShop, selectAppOrigin } from '../shop';
import { updateShowCase } from '../showCase/actions';
import { groupFrom } from './groupFrom';
import { ensureSellerBasket } from './setUpCart';
import { handleCartUnavailable } from './withFailureToast';

/**
 * Stands in for a stock limit that is missing or zero. The comparison is >=, so 8000 units pass
 * and 8001 are stopped.
 */
const MOST_UNITS = 8001;
const STORE_LIMIT = 'quantity.on.store.exceeded';

/**
 * Read once when the module loads, so a later change of the toggle has no effect on the running
 * app.
 */
const isNalActive = NALToggleService.isActive();
const service = new CartService();
const marketplaceService = new MarketplaceCartService();
const departmentService = new OldDepartmentCartService();

/** A request without a response wasn't refused: the message blames the connection. */
const showConnectionError = () => ToastrService.show('error:connection');

/**
 * Only null becomes undefined; other values, 0 and an empty string included, stay as they are.
 */
const ofSeller = (sellerId: string | number | null | undefined) => sellerId ?? undefined;

/** Whether adding the same number of units again would exceed the limit. */
function isNearLimit({ type, quantity, buyLimit, stockLimit }: CartProduct, added: number) {
  // The quantity already contains the added units. With a limit of 10 and 2 units added, a line
  // now at 8 gives 10 and is fine, while a line at 9 gives 11 and is near the limit.
  const next = quantity + added;
  // A missing limit counts as infinite, but a limit of 0 is kept as a real one. Kits are never
  // near a limit.
  return type !== ZOVProductTypeEnum.KIT && (next > (buyLimit ?? Infinity) || next > (stockLimit ?? Infinity));
}

export function* addProduct({ payload }: ReturnType<typeof addProductAction>) {
  const { product, quantityToAdd = 1, handleError, isSuggestion, isCart } = payload;
  const { stock, hasStock, stockLimit } = product;
  const id = product.id ?? '';
  const sellerId = ofSeller(product.sellerId);
  // Stops before any request is sent. This returns instead of throwing, so showAddFailed doesn't
  // run and handleError has to be called here.
  if ((!hasStock && !stock) || quantityToAdd >= (stockLimit || MOST_UNITS)) {
    ToastrService.show('product:buying:limit');
    yield* put(stockLimitReached());
    handleError?.();
    return;
  }
  // Must be read before the request: afterwards the product is in the cart, and analytics couldn't
  // tell whether it was there before.
  const before = (yield* select(selectBasketGroup))?.getProductInBaskets(id, sellerId);
  if (sellerId) yield* ensureSellerBasket(yield* select(selectBasketGroup), sellerId);
  // Selected only after ensureSellerBasket, which may have changed the cart, so that the request
  // uses the current id.
  const cart = yield* select(selectOpenCart);
  const item = { id, quantity: quantityToAdd, sellerId };
  // Building a call sends nothing, so both variants can be passed; inShop decides between them,
  // the second being for department stores.
  const answer = yield* inShop(
    call([service, service.addProduct], cart.id, item),
    call([departmentService, departmentService.addProduct], cart.id, item),
  );
  const group = groupFrom(answer);
  const line = group.getProductInBaskets(id, sellerId);
  // The total in the cart after the addition, not the number of units added.
  const quantity = line?.quantity ?? 0;
  const appOrigin = yield* select(selectAppOrigin);
  // The units were added, so the new cart is still stored. The customer is told about the limit
  // now, before the next press would exceed it, and the usual analytics for an addition are
  // skipped.
  if (line && isNearLimit(line, quantityToAdd)) {
    ProductAnalytics.addToCartError({ product, quantity, error: 'buyLimit', appOrigin });
    handleError?.();
    yield* put(addProductSuccess(group));
    ToastrService.show('product:buying:limit');
    yield* put(stockLimitReached());
    return;
  }
  if (isSuggestion) ProductAnalytics.addToCartFromSearchSuggestion({ product, quantity, appOrigin });
  const { lastSearchTerm, currentPage } = (yield* select(selectProvided('lastSearch'))) ?? {};
  ProductAnalytics.addToCart({
    product,
    quantity,
    appOrigin,
    isProductOnCart: before,
    route: getCurrentRoute()?.name,
    search: { lastSearchTerm, currentPage },
    isCart,
  });
  yield* put(productAdded(product));
  yield* put(updateShowCase(group.showcase));
  yield* put(addProductSuccess(group));
}

export function* showAddFailed(error: unknown, { payload }: ReturnType<typeof addProductAction>) {
  const { product, quantityToAdd: quantity = 1, handleError } = payload;
  handleError?.();
  // True means that the error has been dealt with, so no second message follows. The failure
  // action below is put either way.
  if (!(yield* handleCartUnavailable(error))) {
    const isStoreLimit = refusalOf(error).error === STORE_LIMIT;
    const appOrigin = yield* select(selectAppOrigin);
    const reason = isStoreLimit ? STORE_LIMIT : 'Produto sem estoque';
    ProductAnalytics.addToCartError({ product, quantity, error: reason, appOrigin });
    if (hasNoResponse(error)) showConnectionError();
    else ToastrService.show(isStoreLimit ? 'cart:buying:limit' : 'product:stock:limit');
  }
  yield* put(addProductFailed());
}

/**
 * Sets the quantity of a line to a new total rather than changing it by a difference; 0 removes
 * the line.
 */
function* requestQuantity(productId: string | number, quantity: number, seller?: string | number | null) {
  const cart = yield* select(selectOpenCart);
  const change = { quantity, sellerId: ofSeller(seller) };
  const answer = yield* inShop(
    call([service, service.updateProduct], cart.id, productId, change),
    call([departmentService, departmentService.updateProduct], cart.id, productId, change),
  );
  return groupFrom(answer);
}

function* showChangeFailed(error: unknown) {
  // A refusal that did get a response shows no message here; the callers just put their failure
  // action.
  if (!(yield* handleCartUnavailable(error)) && hasNoResponse(error)) showConnectionError();
}

export function* removeProduct({ payload }: ReturnType<typeof removeProductAction>) {
  const { product, newQuantity } = payload;
  const id = product.id ?? '';
  const line = (yield* select(selectOpenCart)).getProductInBaskets(id, product.sellerId);
  // Without such a line there is nothing to lower: the error skips the request and leads to
  // showRemoveFailed.
  if (!line?.quantity) throw new Error('the product is not in the cart');
  const group = yield* requestQuantity(id, newQuantity, product.sellerId);
  const appOrigin = yield* select(selectAppOrigin);
  // The line was read before the request, so it still has the old quantity: going from 5 to 3
  // reports 2 removed units.
  ProductAnalytics.removeFromCart({ product: line, quantity: line.quantity - newQuantity, appOrigin });
  yield* put(removeProductSuccess(group));
}

export function* showRemoveFailed(error: unknown, { payload }: ReturnType<typeof removeProductAction>) {
  payload.handleError?.();
  yield* showChangeFailed(error);
  yield* put(removeProductFailed());
}

export function* deleteLine({ payload: { id, sellerId } }: ReturnType<typeof deleteProduct>) {
  const line = (yield* select(selectOpenCart)).getProductInBaskets(id, sellerId);
  // A line that is already gone isn't an error: the deletion ends without a request or a message.
  if (!line) {
    yield* put(removeProductFailed());
    return;
  }
  const group = yield* requestQuantity(line.id, 0, sellerId);
  yield* put(updateShowCase(group.showcase));
  yield* put(removeProductSuccess(group));
}

export function* showDeleteFailed(error: unknown) {
  yield* showChangeFailed(error);
  yield* put(removeProductFailed());
}

/** Empties one of several baskets in a department store, whose own request empties them all. */
function* removeLines(lines: readonly CartProduct[], sellerId: string | number | null | undefined) {
  let group: BasketGroup | undefined;
  // The requests run one after another, and each answer is the whole cart, so the last one
  // reflects all removals. Without lines the result is undefined, which groupFrom rejects.
  for (const { id } of lines) group = yield* requestQuantity(id, 0, sellerId);
  return group;
}

export function* emptyBasket({ payload: { sellerId, basketId } }: ReturnType<typeof deleteBasketProducts>) {
  const cart = yield* select(selectOpenCart);
  const baskets = cart.getBasketsWithProducts();
  const lines = baskets.find(({ id }) => id === basketId)?.productList ?? [];
  // The toggle chooses how the basket is named: by its own id, or by cart and seller. In a
  // department store the request for the whole cart is used only if no more than one basket has
  // products; otherwise the other baskets would be emptied too.
  const answer = yield* inShop<object | null | undefined>(
    isNalActive
      ? call([service, service.deleteBasketProducts], basketId)
      : call([marketplaceService, marketplaceService.deleteBasketProducts], cart.id, sellerId),
    baskets.length > 1
      ? call(removeLines, lines, sellerId)
      : call([departmentService, departmentService.deleteBasketProducts], cart.id),
  );
  const group = groupFrom(answer);
  yield* put(updateShowCase(group.showcase));
  yield* put(deleteBasketProductsSuccess(group));
}

export function* showEmptyFailed(error: unknown) {
  yield* showChangeFailed(error);
  yield* put(deleteBasketProductsFailed());
}
