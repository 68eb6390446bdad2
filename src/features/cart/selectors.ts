import type { TrackedProduct } from '@/analytics/EventData';
import type { RootState } from '@/core/state';

/** What a customer buys from one seller. */
export interface SellerBasket {
  readonly id: string | number;
}
import type { CartProduct } from './actions';

interface BasketGroup {
  readonly id: string | number;
  /** The shop that it belongs to. */
  readonly storeTypeUrl?: string;
  readonly baskets?: readonly {
    readonly isDynamicDelivery?: boolean;
    readonly productList?: readonly TrackedProduct[] | null;
  }[];
  readonly getBasketsWithProducts?: () => readonly SellerBasket[];
  readonly getProductInBaskets?: (
    id: CartProduct['id'],
    sellerId: CartProduct['sellerId'],
  ) => { readonly quantity: number } | undefined;
}

declare module '@/core/state' {
  interface RootState {
    cart?: {
      readonly actual?: BasketGroup | null;
      readonly isCartValid?: boolean;
      readonly deleted: readonly { readonly id: unknown }[];
      readonly isRedirectingToPayment?: boolean;
    };
  }
}

export const selectBasketGroup = (state: RootState) => state.cart?.actual;

/** The cart fits the delivery that it was made for. */
export const selectIsCartValid = (state: RootState) => state.cart?.isCartValid !== false;

export const selectBasketsWithProducts = (state: RootState) => state.cart?.actual?.getBasketsWithProducts?.() ?? [];

/** Whether the customer has taken the product out of the cart. */
export const selectIsDeleted = (state: RootState, id: number) =>
  !!state.cart?.deleted.some((product) => product.id === id);
export const selectIsRedirectingToPayment = (state: RootState) => !!state.cart?.isRedirectingToPayment;
export const selectQuantityInCart = (state: RootState, id: CartProduct['id'], sellerId: CartProduct['sellerId']) =>
  state.cart?.actual?.getProductInBaskets?.(id, sellerId)?.quantity ?? 0;
