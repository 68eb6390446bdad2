import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { Basket } from '@/core/models/Basket';
import type { BasketGroup } from '@/core/models/BasketGroup';
import { selectCurrentRunning } from '@/core/shop/selectors';
import type { RootState } from '@/core/state';

import type { BuyableProduct } from './actions';
import { shownQuantity } from './counter/shownQuantities';
import { NoCart } from './NoCart';

/** The products from one seller. */
export type SellerBasket = Basket;

const none: readonly Basket[] = [];
/** Caches the list for each cart: selectors must return stable values. */
const withProducts = new WeakMap<BasketGroup, readonly Basket[]>();

export const selectBasketGroup = (state: RootState) => state.cart.actual;

/** Returns the cart; throws `NoCart` if there is none. */
export function selectOpenCart(state: RootState) {
  const cart = selectBasketGroup(state);
  if (!cart) throw new NoCart();
  return cart;
}

/** Returns the cart unless it belongs to another store than the open one. */
export function selectOwnBasketGroup(state: RootState) {
  const running = selectCurrentRunning(state) ?? ZOVEcomTypeEnum.STORE;
  const held = selectBasketGroup(state);
  return (held?.storeTypeUrl ?? running) === running ? held : null;
}

/** Whether the cart fits the selected delivery. */
export const selectIsCartValid = (state: RootState) => state.cart.isCartValid;

export function selectBasketsWithProducts({ cart: { actual } }: RootState) {
  if (!actual) return none;
  const baskets = withProducts.get(actual) ?? actual.getBasketsWithProducts();
  withProducts.set(actual, baskets);
  return baskets;
}

/** Whether the customer has removed the product from the cart. */
export const selectIsDeleted = (state: RootState, id: number) =>
  state.cart.deleted.some((product) => product.id === id);

type Identity = Pick<BuyableProduct, 'id' | 'sellerId'>;

/** Returns the quantity of a product in the cart. */
export const selectQuantity = (state: RootState, { id, sellerId }: Identity) =>
  state.cart.actual?.getProductInBaskets(id, sellerId)?.quantity ?? 0;

/** Returns the quantity on the product's counter, which includes presses not sent yet. */
export const selectShownQuantity = (state: RootState, product: Identity) => shownQuantity(state.cart, product);

/** Returns the number of units in the cart, which includes presses not sent yet. */
export const selectShownUnits = (state: RootState) =>
  Object.values(state.cart.shownQuantities).reduce(
    (sum, { product, quantity }) => sum + quantity - selectQuantity(state, product),
    state.cart.actual?.totalProductsQuantity ?? 0,
  );

/** Whether products are on their way to the cart, which may still be empty. */
export const selectAreProductsComing = (state: RootState) => state.cart.isAdding || selectShownUnits(state) > 0;

/** Whether the cart's bar covers the bottom of the screen. */
export const selectIsCartShown = (state: RootState) => state.cart.renderCartFooter;
export const selectIsCartLoading = (state: RootState) => state.cart.isLoading;
