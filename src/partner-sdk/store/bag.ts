/**
 * Keeps the member's bag in the store: the actions, their creators and the reducer. A request only
 * raises a busy flag here; the saga queues it, sends it and dispatches an outcome. A successful
 * outcome carries the whole bag and replaces the old one, while a failure keeps the last known
 * items and sets `error`. The payment options travel the same way from request to outcome, but
 * outside the queue and with a flag of their own.
 */
export const BagTypes = {
  LOAD_CART: '@bag/LOAD_CART',
  LOAD_CART_SUCCESS: '@bag/LOAD_CART_SUCCESS',
  LOAD_CART_FAILURE: '@bag/LOAD_CART_FAILURE',
  ADD_ITEM_TO_CART: '@bag/ADD_ITEM_TO_CART',
  ADD_ITEM_TO_CART_SUCCESS: '@bag/ADD_ITEM_TO_CART_SUCCESS',
  ADD_ITEM_TO_CART_FAILURE: '@bag/ADD_ITEM_TO_CART_FAILURE',
  REMOVE_ITEM_FROM_CART: '@bag/REMOVE_ITEM_FROM_CART',
  REMOVE_ITEM_FROM_CART_SUCCESS: '@bag/REMOVE_ITEM_FROM_CART_SUCCESS',
  REMOVE_ITEM_FROM_CART_FAILURE: '@bag/REMOVE_ITEM_FROM_CART_FAILURE',
  UPDATE_ITEM_FROM_CART: '@bag/UPDATE_ITEM_FROM_CART',
  UPDATE_ITEM_FROM_CART_SUCCESS: '@bag/UPDATE_ITEM_FROM_CART_SUCCESS',
  UPDATE_ITEM_FROM_CART_FAILURE: '@bag/UPDATE_ITEM_FROM_CART_FAILURE',
  CLEAR_CART: '@bag/CLEAR_CART',
  LOAD_PAYMENT_OPTIONS: '@bag/LOAD_PAYMENT_OPTIONS',
  LOAD_PAYMENT_OPTIONS_SUCCESS: '@bag/LOAD_PAYMENT_OPTIONS_SUCCESS',
  LOAD_PAYMENT_OPTIONS_FAILURE: '@bag/LOAD_PAYMENT_OPTIONS_FAILURE',
} as const;

export interface BagItem {
  /** Id of the item within the bag. */
  readonly commerceItemId: string;
  /** `repositoryId` of the chosen SKU. */
  readonly catRefId: string;
  readonly displayName: string;
  readonly partnerName: string;
  /** Relative to the configuration's `productsUrl`. */
  readonly primaryThumbImageURL: string;
  /** Points for one unit. */
  readonly unitPrice: number;
  readonly quantity: number;
  /** Points for the whole quantity. */
  readonly amount: number;
  /** False once the prize can no longer be exchanged. */
  readonly available?: boolean;
  readonly variantText?: string;
  readonly variant?: readonly { readonly optionName: string; readonly optionValue: string }[];
  readonly additionalInfo?: { readonly phone?: string };
}

/** Response to every request about the bag. */
export interface Cart {
  /**
   * A response to a change that lacks this list isn't taken as success: the bag is read again.
   */
  readonly items?: readonly BagItem[];
  /**
   * Fills both `amount` and `cartAmount` in the state.
   */
  readonly orbySaleAmount?: number;
  readonly numberOfItems?: number;
}

/**
 * Without `options` the saga dispatches the failure instead of the success.
 */
export interface PaymentOptions {
  readonly options?: readonly unknown[];
  readonly minimumPurchaseValue?: number;
  readonly difference?: number;
}

/** "inPayment": an exchange of the bag may still be carried out, and would include the change. */
export type Refusal = 'failed' | 'inPayment';

const initialState = {
  /** Newest item first. */
  data: [] as readonly BagItem[],
  /** Points for the whole bag. */
  amount: 0,
  cartAmount: 0,
  numbersOfItems: 0,
  loading: false,
  error: false,
  isDeleting: false,
  isUpdating: false,
  /** Id of the item whose quantity is changing. */
  idItemUpdated: null as string | null,
  refreshing: false,
  /** Why the last change wasn't made. */
  refusal: undefined as Refusal | undefined,
  loadingCardOptions: false,
  cashPoint: { cardPaymentOptions: [] as readonly unknown[], minimumPurchaseValue: 0, difference: 0 },
};
/**
 * Derived from the initial values, which is why empty lists, null and undefined are cast to their
 * wider types there.
 */
export type BagState = typeof initialState;

/**
 * Lowers all flags at once, because one outcome may answer several queued requests. After an
 * update followed by a removal, only the removal's outcome arrives; lowering just `isDeleting`
 * would leave `isUpdating` set for good.
 */
const idle = { loading: false, isDeleting: false, isUpdating: false };

/**
 * Replaces the bag with the one in a response. The list is copied first, since `reverse` works in
 * place and would alter the action's payload: items A, B become B, A. Missing fields give an empty
 * bag with totals of 0.
 */
const filled = (state: BagState, { items = [], orbySaleAmount = 0, numberOfItems = 0 }: Cart): BagState => ({
  ...state,
  ...idle,
  error: false,
  refusal: undefined,
  data: [...items].reverse(),
  amount: orbySaleAmount,
  cartAmount: orbySaleAmount,
  numbersOfItems: numberOfItems,
});

export interface NewItem {
  readonly productId: string;
  /** `repositoryId` of the chosen SKU. */
  readonly catRefId: string;
  /**
   * A string here, whereas a change of quantity sends a number. The worker converts quantities
   * with `Number` before it compares them.
   */
  readonly quantity: string;
  /** As entered by the member, for prizes that are sent to a phone number; null for others. */
  readonly phone: string | null;
}

/**
 * The generic parameter keeps the literal type, by which the reducer's `switch` narrows the
 * action. The saga takes an outcome without a payload as failed, so a success must have one.
 */
const withoutPayload = <T extends string>(type: T) => ({ type }) as const;
const withCart = <T extends string>(type: T, payload: Cart) => ({ type, payload }) as const;

export const loadItemsBag = () => withoutPayload(BagTypes.LOAD_CART);
/**
 * The bag lies under `data`, while in the other successes the payload is the bag itself. The saga
 * uses that key to tell them apart when it looks for the items. A `refusal` comes with a bag that
 * was read because a change wasn't made.
 */
export const loadItemsBagSuccess = (data: Cart, refusal?: Refusal) => {
  const payload: { readonly data: Cart; readonly refusal?: Refusal | undefined } = { data, refusal };
  return { type: BagTypes.LOAD_CART_SUCCESS, payload } as const;
};
export const loadItemsBagFailure = () => withoutPayload(BagTypes.LOAD_CART_FAILURE);
export const addItemToCart = (data: NewItem) => ({ type: BagTypes.ADD_ITEM_TO_CART, payload: { data } }) as const;
export const addItemToCartSuccess = (cart: Cart) => withCart(BagTypes.ADD_ITEM_TO_CART_SUCCESS, cart);
export const addItemToCartFailure = () => withoutPayload(BagTypes.ADD_ITEM_TO_CART_FAILURE);
export const removeItemFromCart = (id: string) => ({ type: BagTypes.REMOVE_ITEM_FROM_CART, payload: { id } }) as const;
export const removeItemFromCartSuccess = (cart: Cart) => withCart(BagTypes.REMOVE_ITEM_FROM_CART_SUCCESS, cart);
export const removeItemFromCartFailure = () => withoutPayload(BagTypes.REMOVE_ITEM_FROM_CART_FAILURE);
/**
 * `id` is the item's `commerceItemId`, and `quantity` is the new total, not a difference.
 */
export const updateItemsFromCart = (change: { readonly id: string; readonly quantity: number }) =>
  ({ type: BagTypes.UPDATE_ITEM_FROM_CART, payload: { ...change } }) as const;
export const updateItemsFromCartSuccess = (cart: Cart) => withCart(BagTypes.UPDATE_ITEM_FROM_CART_SUCCESS, cart);
export const updateItemsFromCartFailure = () => withoutPayload(BagTypes.UPDATE_ITEM_FROM_CART_FAILURE);
export const clearCart = () => withoutPayload(BagTypes.CLEAR_CART);
export const loadCartPaymentOptions = () => withoutPayload(BagTypes.LOAD_PAYMENT_OPTIONS);
export const loadCardPaymentOptionsSuccess = (data: PaymentOptions) =>
  ({ type: BagTypes.LOAD_PAYMENT_OPTIONS_SUCCESS, payload: { data } }) as const;
export const loadCardPaymentOptionsFailure = () => withoutPayload(BagTypes.LOAD_PAYMENT_OPTIONS_FAILURE);

/**
 * The requests that pass through the saga's queue. A new one also needs an entry in the saga's
 * list of types and a case in the worker that sends it.
 */
export type BagRequest = ReturnType<
  typeof loadItemsBag | typeof addItemToCart | typeof updateItemsFromCart | typeof removeItemFromCart
>;
/**
 * What the worker may return for a request. The saga holds back all but the last while others
 * wait, so each must make sense without the ones before it.
 */
export type BagOutcome = ReturnType<
  | typeof loadItemsBagSuccess
  | typeof loadItemsBagFailure
  | typeof addItemToCartSuccess
  | typeof addItemToCartFailure
  | typeof removeItemFromCartSuccess
  | typeof removeItemFromCartFailure
  | typeof updateItemsFromCartSuccess
  | typeof updateItemsFromCartFailure
>;
export type BagAction =
  | BagRequest
  | BagOutcome
  | ReturnType<
      | typeof clearCart
      | typeof loadCartPaymentOptions
      | typeof loadCardPaymentOptionsSuccess
      | typeof loadCardPaymentOptionsFailure
    >;

/**
 * Returns the same object for actions it doesn't know, so they cause no change of state.
 */
export function bag(state: BagState = initialState, action: BagAction): BagState {
  switch (action.type) {
    case BagTypes.LOAD_CART:
    case BagTypes.ADD_ITEM_TO_CART:
      // `error` stays as it was. The saga reads it when it takes the request, and after a failure
      // it treats the items as unknown instead of comparing an added prize with an outdated list.
      return { ...state, loading: true };
    case BagTypes.REMOVE_ITEM_FROM_CART:
      return { ...state, refusal: undefined, isDeleting: true };
    // Outcomes don't reset `idItemUpdated`, so it names a changing item only while `isUpdating` is
    // true.
    case BagTypes.UPDATE_ITEM_FROM_CART:
      return {
        ...state,
        error: false,
        loading: false,
        refusal: undefined,
        isUpdating: true,
        idItemUpdated: action.payload.id,
      };
    case BagTypes.LOAD_CART_SUCCESS:
      // `refusal` must follow the spread, because `filled` clears it. After a refused quantity of
      // 99 the unchanged bag arrives together with 'failed'; an ordinary load carries undefined
      // and removes an earlier refusal.
      return { ...filled(state, action.payload.data), refusal: action.payload.refusal };
    case BagTypes.ADD_ITEM_TO_CART_SUCCESS:
    case BagTypes.REMOVE_ITEM_FROM_CART_SUCCESS:
    case BagTypes.UPDATE_ITEM_FROM_CART_SUCCESS:
      return filled(state, action.payload);
    case BagTypes.LOAD_CART_FAILURE:
    case BagTypes.ADD_ITEM_TO_CART_FAILURE:
    case BagTypes.REMOVE_ITEM_FROM_CART_FAILURE:
    case BagTypes.UPDATE_ITEM_FROM_CART_FAILURE:
      // The items and totals remain, so the last known bag can still be shown beside the error.
      return { ...state, ...idle, error: true };
    case BagTypes.CLEAR_CART:
      // Drops the payment options, too. The saga listens for the same action and cancels its
      // current work and queue, so a late response can't fill the bag again.
      return initialState;
    case BagTypes.LOAD_PAYMENT_OPTIONS:
      // Leaves `loading` alone, so the bag doesn't appear busy, but shares `error` with it.
      return { ...state, loadingCardOptions: true, error: false };
    case BagTypes.LOAD_PAYMENT_OPTIONS_SUCCESS: {
      // An answer with only `options` gets 0 for both amounts.
      const { options = [], minimumPurchaseValue = 0, difference = 0 } = action.payload.data;
      const cashPoint = { cardPaymentOptions: options, minimumPurchaseValue, difference };
      return { ...state, loadingCardOptions: false, error: false, cashPoint };
    }
    case BagTypes.LOAD_PAYMENT_OPTIONS_FAILURE:
      return { ...state, loadingCardOptions: false, error: true };
    default:
      return state;
  }
}
