import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { selectCurrentRunning } from '@/core/shop/selectors';
import type { RootState } from '@/core/state';
import type { Basket } from '@/models/Basket';
import type { BasketGroup } from '@/models/BasketGroup';

import type { BuyableProduct } from './actions';
import { shownQuantity } from './CartReducer';
import { NoCart } from './NoCart';

/** What a customer buys from one seller. */
export type SellerBasket = Basket;

const none: readonly Basket[] = [];
/** Screens must get the same list as long as the cart is the same. */
const withProducts = new WeakMap<BasketGroup, readonly Basket[]>();

export const selectBasketGroup = (state: RootState) => state.cart.actual;

/** The cart, for what can't go on without one: throws `NoCart`. */
export function selectOpenCart(state: RootState) {
  const cart = selectBasketGroup(state);
  if (!cart) throw new NoCart();
  return cart;
}

/** The cart that is held, unless it is another store's than the one that runs. */
export function selectOwnBasketGroup(state: RootState) {
  const running = selectCurrentRunning(state) ?? ZOVEcomTypeEnum.STORE;
  const held = selectBasketGroup(state);
  return (held?.storeTypeUrl ?? running) === running ? held : null;
}

/** The cart fits the delivery that it was made for. */
export const selectIsCartValid = (state: RootState) => state.cart.isCartValid;

export function selectBasketsWithProducts({ cart: { actual } }: RootState) {
  if (!actual) return none;
  const baskets = withProducts.get(actual) ?? actual.getBasketsWithProducts();
  withProducts.set(actual, baskets);
  return baskets;
}

/** Whether the customer has taken the product out of the cart. */
export const selectIsDeleted = (state: RootState, id: number) =>
  state.cart.deleted.some((product) => product.id === id);

type Identity = Pick<BuyableProduct, 'id' | 'sellerId'>;

/** How many of a product the cart holds. */
export const selectQuantity = (state: RootState, { id, sellerId }: Identity) =>
  state.cart.actual?.getProductInBaskets(id, sellerId)?.quantity ?? 0;

/** How many the product's counter shows: what was pressed counts until the cart has it. */
export const selectShownQuantity = (state: RootState, product: Identity) => shownQuantity(state.cart, product);
/** The cart's bar lies over the foot of the screen. */
export const selectIsCartShown = (state: RootState) => state.cart.renderCartFooter;
export const selectIsCartLoading = (state: RootState) => state.cart.isLoading;
