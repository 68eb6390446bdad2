import { BasketGroup } from '@/core/models/BasketGroup';
import {
  type resetToDeliveryScreen,
  RESET_TO_DELIVERY_SCREEN,
  SELECT_DELIVERY,
  type select as selectDelivery,
} from '@/features/checkout/deliveryOptions/actions';
import {
  COMPLETE_PAYMENT_SUCCESS,
  ORDER_FAILURE,
  ORDER_REPLACE,
  RESET_PAYMENTS_SUCCESS,
} from '@/features/checkout/payment/actions';
import {
  FETCH_SCHEDULE_OPTIONS_SUCCESS,
  type ScheduleAction,
  VALIDATE_SELECTED_SCHEDULE,
  VALIDATE_SELECTED_SCHEDULE_FAILED,
} from '@/features/checkout/schedule/actions';
import { REDO_PURCHASE, SET_REDO_PURCHASE_ORDER } from '@/features/orders/myOrders/actions';

import {
  ADD_PRODUCT_FAILED,
  ADD_PRODUCT_START,
  ADD_PRODUCT_SUCCESS,
  type CartAction,
  CHANGE_SHOWN_QUANTITY,
  CLOSE_CART_IF_READY,
  CLOSE_CART_IF_READY_SUCCESS,
  CREATE_SUCCESS,
  DELETE_BASKET_PRODUCTS,
  DELETE_BASKET_PRODUCTS_FAILED,
  DELETE_BASKET_PRODUCTS_SUCCESS,
  DELETE_PRODUCT_START,
  FETCH_CART_FAILED,
  GET_AVAILABLE_START,
  NAVIGATE_TO_SCHEDULE_SCREEN,
  OPEN_CART_IF_READY,
  OPEN_CART_IF_READY_SUCCESS,
  QUOTATE_DELIVERY_FREIGHT_FAILED,
  QUOTATE_DELIVERY_FREIGHT_NON_MODIFIED,
  QUOTATE_DELIVERY_FREIGHT_START,
  QUOTATE_DELIVERY_FREIGHT_SUCCESS,
  REMOVE_PRODUCT_FAILED,
  REMOVE_PRODUCT_START,
  REMOVE_PRODUCT_SUCCESS,
  REPLACE_CART,
  SAVE_SCHEDULE_DELIVERY,
  SAVE_SCHEDULE_FAILED,
  SAVE_SCHEDULE_SUCCESS,
  SHOWN_QUANTITY_SETTLED,
  STOCK_LIMIT_REACHED,
  TOGGLE_CART_FOOTER,
  UPDATE_CART,
  VALIDATE_BASKET_FOR_PAYMENT,
  VALIDATE_BASKET_FOR_PAYMENT_FAILED,
  VALIDATE_BASKET_FOR_PAYMENT_SUCCESS,
} from './actions';
import { press, quantityKey, settle, settleSeller, type ShownQuantities } from './counter/shownQuantities';
import { getMostRecentBasket } from './getMostRecentBasket';
import { mergeCart } from './mergeCart';

export interface CartState {
  readonly actual: BasketGroup | null;
  /** The cart without the discount of the selected payment; null if there is no discount. */
  readonly beforeOffer: BasketGroup | null;
  readonly shownQuantities: ShownQuantities;
  /** A request for the cart is running. */
  readonly isLoading: boolean;
  /** The last payment was completed. */
  readonly hasFinished: boolean;
  /** Id of the last cart that became an order; null once there is a new cart. */
  readonly paidId: BasketGroup['id'] | null;
  readonly isAdding: boolean;
  readonly quantity: number;
  /** Products that the customer has removed, for lists that mark them. */
  readonly deleted: readonly { readonly id: unknown }[];
  /** Opens or closes the sheet as soon as that is possible. */
  readonly willCartBeOpened: boolean;
  readonly willCartBeClosed: boolean;
  readonly renderCartFooter: boolean;
  /** The cart fits the selected delivery. */
  readonly isCartValid: boolean;
  /** The cart is being checked before the payment; counters ignore presses. */
  readonly isRedirectingToPayment: boolean;
  readonly isQuotingFreight: boolean;
  /** Id of the basket whose slot or freight option is being saved. */
  readonly savingSlotOf: string | number | null;
  /** Id of the basket whose slot is being selected. */
  readonly selectedBasketId: string | number | null;
}

declare module '@/core/state' {
  interface RootState {
    cart: CartState;
  }
}

const initial: CartState = {
  actual: null,
  beforeOffer: null,
  shownQuantities: {},
  isLoading: false,
  hasFinished: false,
  paidId: null,
  isAdding: false,
  quantity: 0,
  deleted: [],
  willCartBeOpened: false,
  willCartBeClosed: false,
  renderCartFooter: false,
  isCartValid: true,
  isRedirectingToPayment: false,
  isQuotingFreight: false,
  savingSlotOf: null,
  selectedBasketId: null,
};

/** Ignores a late response about another store's cart: only a new cart changes the store. */
function latestInStore(held: BasketGroup | null, incoming: BasketGroup) {
  const [here, there] = [held?.storeTypeUrl, incoming.storeTypeUrl];
  return here && there && here !== there ? held : getMostRecentBasket(held, incoming);
}

type HandledAction =
  | CartAction
  | ScheduleAction
  | ReturnType<typeof selectDelivery | typeof resetToDeliveryScreen>
  | {
      readonly type:
        | typeof COMPLETE_PAYMENT_SUCCESS
        | typeof ORDER_FAILURE
        | typeof ORDER_REPLACE
        | typeof RESET_PAYMENTS_SUCCESS
        | typeof SET_REDO_PURCHASE_ORDER;
    };

function reduce(state: CartState, action: HandledAction): CartState {
  const withLatest = (group: BasketGroup) => ({
    ...state,
    actual: latestInStore(state.actual, group),
    isLoading: false,
  });
  switch (action.type) {
    case CREATE_SUCCESS: {
      const actual = getMostRecentBasket(state.actual, action.payload);
      return { ...state, actual, isLoading: false, isCartValid: true, paidId: null };
    }
    case ADD_PRODUCT_SUCCESS:
    case REMOVE_PRODUCT_SUCCESS:
      return { ...withLatest(action.payload), isCartValid: true, isAdding: false };
    case REPLACE_CART:
      return { ...withLatest(new BasketGroup(action.payload)), isCartValid: true, isAdding: false };
    case SAVE_SCHEDULE_SUCCESS:
      return { ...withLatest(action.payload.basketGroup), isCartValid: true, savingSlotOf: null };
    case DELETE_BASKET_PRODUCTS_SUCCESS:
      return withLatest(action.payload.basketGroup);
    case QUOTATE_DELIVERY_FREIGHT_SUCCESS:
      return { ...withLatest(action.payload.basketGroup), isQuotingFreight: false };
    case VALIDATE_BASKET_FOR_PAYMENT_SUCCESS:
      return { ...state, actual: action.payload.basketGroup, isLoading: false, isRedirectingToPayment: false };
    case UPDATE_CART:
      return { ...state, actual: mergeCart(state.actual, action.payload.cart) };
    // Unselecting the card removes its discount from the cart.
    case RESET_PAYMENTS_SUCCESS:
      return { ...state, actual: state.beforeOffer ?? state.actual };

    case CHANGE_SHOWN_QUANTITY:
      return state.isRedirectingToPayment ? state : press(state, action.payload);
    case SHOWN_QUANTITY_SETTLED:
      return settle(state, action.payload.key);

    case GET_AVAILABLE_START:
      return { ...state, isLoading: true, hasFinished: false };
    case ADD_PRODUCT_START:
    case REDO_PURCHASE:
      return { ...state, isAdding: true, isLoading: true };
    case DELETE_PRODUCT_START:
      return { ...settle(state, quantityKey(action.payload)), isLoading: true };
    case DELETE_BASKET_PRODUCTS:
      return { ...settleSeller(state, action.payload.sellerId), isLoading: true };
    case REMOVE_PRODUCT_START:
    case VALIDATE_SELECTED_SCHEDULE:
      return { ...state, isLoading: true };
    case VALIDATE_BASKET_FOR_PAYMENT:
      return { ...state, isLoading: true, isRedirectingToPayment: true };
    case QUOTATE_DELIVERY_FREIGHT_START:
      return { ...state, isLoading: true, isQuotingFreight: true };

    case ADD_PRODUCT_FAILED:
    case STOCK_LIMIT_REACHED:
    // The order waits until its store is open.
    case SET_REDO_PURCHASE_ORDER:
      return { ...state, isAdding: false, isLoading: false };
    case REMOVE_PRODUCT_FAILED:
    case DELETE_BASKET_PRODUCTS_FAILED:
    case VALIDATE_SELECTED_SCHEDULE_FAILED:
      return { ...state, isLoading: false };
    // Loading until the end: the new slot changes the freight and the total.
    case SAVE_SCHEDULE_DELIVERY:
      return { ...state, isLoading: true, savingSlotOf: action.payload.basketGroupId ?? null };
    case SAVE_SCHEDULE_FAILED:
      return { ...state, isLoading: false, savingSlotOf: null };
    case VALIDATE_BASKET_FOR_PAYMENT_FAILED:
      return { ...state, isLoading: false, isRedirectingToPayment: false };
    case QUOTATE_DELIVERY_FREIGHT_FAILED:
    case QUOTATE_DELIVERY_FREIGHT_NON_MODIFIED:
      return { ...state, isLoading: false, isQuotingFreight: false };
    case FETCH_CART_FAILED: {
      // Ordered goods must not stay in the cart: they would be paid twice.
      const actual = state.actual?.id === state.paidId ? null : state.actual;
      return { ...state, actual, isLoading: false, isCartValid: false };
    }

    case OPEN_CART_IF_READY:
      return { ...state, willCartBeOpened: true };
    case OPEN_CART_IF_READY_SUCCESS:
      return { ...state, willCartBeOpened: false };
    case CLOSE_CART_IF_READY:
      return { ...state, willCartBeClosed: true };
    case CLOSE_CART_IF_READY_SUCCESS:
      return { ...state, willCartBeClosed: false };
    case TOGGLE_CART_FOOTER:
      return { ...state, renderCartFooter: action.payload };
    case NAVIGATE_TO_SCHEDULE_SCREEN:
      return { ...state, selectedBasketId: action.payload.selectedBasketId };

    case COMPLETE_PAYMENT_SUCCESS:
      return { ...state, hasFinished: true, paidId: state.actual?.id ?? null };
    // An unpaid Pix order is an order too: its cart is gone.
    case ORDER_FAILURE:
    case ORDER_REPLACE:
      return { ...state, paidId: state.actual?.id ?? null };
    case FETCH_SCHEDULE_OPTIONS_SUCCESS:
    case SELECT_DELIVERY:
      return { ...state, isCartValid: true };
    case RESET_TO_DELIVERY_SCREEN:
      return { ...state, isCartValid: false };
    default:
      return state;
  }
}

export function CartReducer(state = initial, action: HandledAction): CartState {
  const next = reduce(state, action);
  if (next.actual === state.actual) return next;
  // Many answers change nothing: with the same object, the covered screens aren't drawn again.
  const isSame = JSON.stringify(next.actual) === JSON.stringify(state.actual);
  const actual = isSame ? state.actual : next.actual;
  return { ...next, actual, beforeOffer: action.type === UPDATE_CART ? (state.beforeOffer ?? state.actual) : null };
}
