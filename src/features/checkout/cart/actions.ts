import type { TrackedProduct } from '@/analytics/EventData';
import type { ActionsOf } from '@/core/ActionsOf';
import type { Basket } from '@/core/models/Basket';
import type { BasketGroup } from '@/core/models/BasketGroup';
import type { redoPurchase } from '@/features/orders/myOrders/actions';

type Id = string | number;
type Maybe<T> = T | null | undefined;

export const CREATE_SUCCESS = 'CART.CREATE_SUCCESS';
export const GET_AVAILABLE_START = 'CART.GET_AVAILABLE_START';
export const UPDATE_BASKET_DELIVERY = 'CART.UPDATE_BASKET_DELIVERY';
export const CREATE_BASKET_GROUP = 'CART.CREATE_BASKET_GROUP';
export const CREATE_BASKET = 'CART.CREATE_BASKET';
export const SELECT_SUCCESS = 'CART.=SET_SUCCESS';
export const ADD_PRODUCT_START = 'CART.ADD_PRODUCT_START';
export const ADD_PRODUCT_SUCCESS = 'CART.ADD_PRODUCT_SUCCESS';
export const PRODUCT_ADDED = 'CART.PRODUCT_ADDED';
export const ADD_PRODUCT_FAILED = 'CART.ADD_PRODUCT_FAILED';
export const REMOVE_PRODUCT_START = 'CART.REMOVE_PRODUCT_START';
export const REMOVE_PRODUCT_SUCCESS = 'CART.REMOVE_PRODUCT_SUCCESS';
export const REMOVE_PRODUCT_FAILED = 'CART.REMOVE_PRODUCT_FAILED';
export const DELETE_PRODUCT_START = 'CART.DELETE_PRODUCT_START';
export const SYNC = 'CART.SYNC';
export const REPLACE_CART = 'CART.REPLACE_CART';
export const ANSWER_LOST = 'CART.ANSWER_LOST';
export const STOCK_LIMIT_REACHED = 'CART.STOCK_LIMIT_REACHED';
export const DELETE_BASKET_PRODUCTS = 'CART.DELETE_BASKET_PRODUCTS';
export const DELETE_BASKET_PRODUCTS_SUCCESS = 'CART.DELETE_BASKET_PRODUCTS_SUCCESS';
export const DELETE_BASKET_PRODUCTS_FAILED = 'CART.DELETE_BASKET_PRODUCTS_FAILED';
export const FETCH_CART_FAILED = 'CART.FETCH_CART_FAILED';
export const OPEN_CART_IF_READY = 'CART.OPEN_CART_IF_READY';
export const OPEN_CART_IF_READY_SUCCESS = 'CART.OPEN_CART_IF_READY_SUCCESS';
export const CLOSE_CART_IF_READY = 'CART.CLOSE_CART_IF_READY';
export const CLOSE_CART_IF_READY_SUCCESS = 'CART.CLOSE_CART_IF_READY_SUCCESS';
export const TOGGLE_CART_FOOTER = 'CART.TOGGLE_CART_FOOTER';
export const NAVIGATE_TO_SCHEDULE_SCREEN = 'CART.NAVIGATE_TO_SCHEDULE_SCREEN';
export const NAVIGATE_TO_DELIVERY_SCREEN = 'CART.NAVIGATE_TO_DELIVERY_SCREEN';
export const VALIDATE_BASKET_FOR_PAYMENT = 'CART.VALIDATE_BASKET_FOR_PAYMENT';
export const VALIDATE_BASKET_FOR_PAYMENT_SUCCESS = 'CART.VALIDATE_BASKET_FOR_PAYMENT_SUCCESS';
export const VALIDATE_BASKET_FOR_PAYMENT_FAILED = 'CART.VALIDATE_BASKET_FOR_PAYMENT_FAILED';
export const UPDATE_CART = 'CART.UPDATE_CART';
export const SET_BASKET_DELIVERY_ADDRESS = 'CART.SET_BASKET_DELIVERY_ADDRESS';
export const SAVE_SCHEDULE_DELIVERY = 'CART.SAVE_SCHEDULE_DELIVERY';
export const SAVE_SCHEDULE_SUCCESS = 'CART.SAVE_SCHEDULE_SUCCESS';
export const SAVE_SCHEDULE_FAILED = 'CART.SAVE_SCHEDULE_FAILED';
export const QUOTATE_DELIVERY_FREIGHT_START = 'CART.QUOTATE_DELIVERY_FREIGHT';
export const QUOTATE_DELIVERY_FREIGHT_SUCCESS = 'CART.QUOTATE_DELIVERY_FREIGHT_SUCCESS';
export const QUOTATE_DELIVERY_FREIGHT_FAILED = 'CART.QUOTATE_DELIVERY_FREIGHT_FAILED';
export const QUOTATE_DELIVERY_FREIGHT_NON_MODIFIED = 'CART.QUOTATE_DELIVERY_FREIGHT_NON_MODIFIED';
export const CONTEXTUALIZATION_FINISHED = 'CART.CONTEXTUALIZATION_FINISHED';
export const CHANGE_SHOWN_QUANTITY = 'CART.CHANGE_SHOWN_QUANTITY';
export const SHOWN_QUANTITY_SETTLED = 'CART.SHOWN_QUANTITY_SETTLED';

/** A product as passed by a product card, a product page or a line of the cart. */
export interface BuyableProduct extends TrackedProduct {
  readonly type?: Maybe<string>;
  readonly hasStock?: Maybe<boolean>;
  readonly stockLimit?: Maybe<number>;
  readonly trackingId?: Maybe<string>;
}

/** Stores the cart that was set up for the selected delivery. */
export const createSuccess = (group: BasketGroup) => ({ type: CREATE_SUCCESS, payload: group }) as const;
export const fetchAvailable = () => ({ type: GET_AVAILABLE_START }) as const;
/** Sets the selected delivery on an open basket of a department store. */
export const updateBasketDelivery = (basket: { readonly id: Id }) =>
  ({ type: UPDATE_BASKET_DELIVERY, payload: { actualBasket: basket } }) as const;
/** Sets up a cart for the delivery that was just selected. */
export const createBasketGroup = () => ({ type: CREATE_BASKET_GROUP }) as const;
/** Opens a seller's basket; without `sellerId` the cart itself. */
export const createBasket = (sellerId?: Maybe<Id>) => ({ type: CREATE_BASKET, payload: { sellerId } }) as const;
export const selectSuccess = (answer: object) => ({ type: SELECT_SUCCESS, payload: answer }) as const;

interface Addition {
  readonly product: BuyableProduct;
  /** Defaults to 1. */
  readonly quantityToAdd?: number | undefined;
  /** Called when the cart didn't take the whole quantity. */
  readonly handleError?: (() => void) | undefined;
  readonly isSuggestion?: boolean | undefined;
  /** Whether the customer pressed the counter inside the cart. */
  readonly isCart?: boolean | undefined;
  /** Called at the end, also after a failure. */
  readonly onEnd?: (() => void) | undefined;
}
export const addProduct = (addition: Addition) => ({ type: ADD_PRODUCT_START, payload: addition }) as const;
export const addProductSuccess = (group: BasketGroup) => ({ type: ADD_PRODUCT_SUCCESS, payload: group }) as const;
/** Dispatched once a product was added, so that the search can report the sale. */
export const productAdded = (product: Addition['product']) => ({ type: PRODUCT_ADDED, payload: product }) as const;
export const addProductFailed = () => ({ type: ADD_PRODUCT_FAILED }) as const;

interface Change extends Pick<Addition, 'product' | 'handleError' | 'onEnd'> {
  readonly newQuantity: number;
}
/** Lowers the quantity of a product; 0 removes it. */
export const removeProduct = (change: Change) => ({ type: REMOVE_PRODUCT_START, payload: change }) as const;
export const removeProductSuccess = (group: BasketGroup) => ({ type: REMOVE_PRODUCT_SUCCESS, payload: group }) as const;
export const removeProductFailed = () => ({ type: REMOVE_PRODUCT_FAILED }) as const;
export const deleteProduct = (product: Pick<BuyableProduct, 'id' | 'sellerId'>) =>
  ({ type: DELETE_PRODUCT_START, payload: product }) as const;

interface Press extends Pick<Addition, 'product' | 'isSuggestion' | 'isCart'> {
  /** Change of the quantity; negative for fewer. */
  readonly step: number;
}
/** Dispatched with each press on a counter. The request follows once the presses pause. */
export const changeShownQuantity = (press: Press) => ({ type: CHANGE_SHOWN_QUANTITY, payload: press }) as const;
/** Makes the counter show the cart's own quantity again. */
export const shownQuantitySettled = (key: string, hasFailed = false) =>
  ({ type: SHOWN_QUANTITY_SETTLED, payload: { key, hasFailed } }) as const;

/** Dispatched when the cart's sheet opens. */
export const sync = () => ({ type: SYNC }) as const;
/** Stores a cart, unless it is an older version of the current one. */
export const replaceCart = (answer: object) => ({ type: REPLACE_CART, payload: answer }) as const;
/** Dispatched when the response to a change was lost: the cart may have changed. */
export const answerLost = () => ({ type: ANSWER_LOST }) as const;
export const stockLimitReached = () => ({ type: STOCK_LIMIT_REACHED }) as const;

interface OfBasket {
  readonly sellerId?: Maybe<Id>;
  readonly basketId: Id;
}
export const deleteBasketProducts = (basket: OfBasket) => ({ type: DELETE_BASKET_PRODUCTS, payload: basket }) as const;
export const deleteBasketProductsSuccess = (basketGroup: BasketGroup) =>
  ({ type: DELETE_BASKET_PRODUCTS_SUCCESS, payload: { basketGroup } }) as const;
export const deleteBasketProductsFailed = () => ({ type: DELETE_BASKET_PRODUCTS_FAILED }) as const;

/** Dispatched when there is no cart that fits the delivery. */
export const fetchFailed = () => ({ type: FETCH_CART_FAILED }) as const;

export const openCartIfReady = () => ({ type: OPEN_CART_IF_READY }) as const;
export const openCartIfReadySuccess = () => ({ type: OPEN_CART_IF_READY_SUCCESS }) as const;
export const closeCartIfReady = () => ({ type: CLOSE_CART_IF_READY }) as const;
export const closeCartIfReadySuccess = () => ({ type: CLOSE_CART_IF_READY_SUCCESS }) as const;
export const toggleCartFooter = (isShown: boolean) => ({ type: TOGGLE_CART_FOOTER, payload: isShown }) as const;

interface SlotScreen {
  readonly deliveryInfo: { readonly isNal: boolean; readonly deliveryDescription?: string | undefined };
  readonly basketId: Id;
}
/** Opens the selection of a slot for one basket. */
export const navigateToScheduleScreen = ({ deliveryInfo, basketId }: SlotScreen) =>
  ({ type: NAVIGATE_TO_SCHEDULE_SCREEN, payload: { deliveryInfo, selectedBasketId: basketId } }) as const;
export const navigateToDeliveryScreen = () => ({ type: NAVIGATE_TO_DELIVERY_SCREEN }) as const;

interface Validation {
  /** Called with true when the cart holds products that can't be bought. */
  readonly onNALInvalidProductAlert?: ((isVisible: boolean) => void) | null;
}
/** Checks the cart and opens the payment if nothing is wrong with it. */
export const validateBasketForPayment = ({ onNALInvalidProductAlert }: Validation = {}) =>
  ({ type: VALIDATE_BASKET_FOR_PAYMENT, payload: { onNALInvalidProductAlert } }) as const;
export const validateBasketForPaymentSuccess = (basketGroup: BasketGroup) =>
  ({ type: VALIDATE_BASKET_FOR_PAYMENT_SUCCESS, payload: { basketGroup } }) as const;
export const validateBasketForPaymentFailed = () => ({ type: VALIDATE_BASKET_FOR_PAYMENT_FAILED }) as const;

/** Changes of the cart from a payment response: fields of the cart, and of its baskets by `basketId`. */
export interface CartContent {
  readonly basketGroupProcessOfferOut?: object | null;
  readonly baskets?: readonly ({ readonly basketId?: Id } & Partial<Pick<Basket, 'totalPrice'>>)[] | null;
}
export const updateCart = (content: CartContent) => ({ type: UPDATE_CART, payload: { cart: content } }) as const;

/**
 * Sends the cart's delivery address. For a cart that is picked up, `isDynamicBasket` sends only the address for other
 * sellers.
 */
export const setBasketDeliveryAddress = (basketGroupId: Id, isDynamicBasket?: boolean) =>
  ({ type: SET_BASKET_DELIVERY_ADDRESS, payload: { basketGroupId, isDynamicBasket } }) as const;

interface Slot {
  /** Id of one basket or of the whole cart. */
  readonly basketGroupId: Maybe<Id>;
  /** Id of the seller's freight option; without it the selected day and hour are saved. */
  readonly selectedOption?: number | undefined;
}
export const saveScheduleDelivery = ({ basketGroupId, selectedOption }: Slot) =>
  ({ type: SAVE_SCHEDULE_DELIVERY, payload: { basketGroupId, selectedOption } }) as const;
export const saveScheduleSuccess = (basketGroup: BasketGroup) =>
  ({ type: SAVE_SCHEDULE_SUCCESS, payload: { basketGroup } }) as const;
export const saveScheduleFailed = () => ({ type: SAVE_SCHEDULE_FAILED }) as const;

/** Quotes the freight of baskets that aren't delivered in a slot. */
export const quotateDeliveryFreightStart = () => ({ type: QUOTATE_DELIVERY_FREIGHT_START }) as const;
export const quotateDeliveryFreightSuccess = (basketGroup: BasketGroup) =>
  ({ type: QUOTATE_DELIVERY_FREIGHT_SUCCESS, payload: { basketGroup } }) as const;
export const quotateDeliveryFreightFailed = () => ({ type: QUOTATE_DELIVERY_FREIGHT_FAILED }) as const;
export const quotateDeliveryFreightNonModified = () => ({ type: QUOTATE_DELIVERY_FREIGHT_NON_MODIFIED }) as const;
/** Dispatched once the back-end knows the delivery address of the new cart. */
export const contextualizationFinished = () => ({ type: CONTEXTUALIZATION_FINISHED }) as const;

export type CartAction = ActionsOf<typeof import('./actions')> | ReturnType<typeof redoPurchase>;
