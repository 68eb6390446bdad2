export const CREATE_BASKET_GROUP = 'CART.CREATE_BASKET_GROUP';
export const CREATE_SUCCESS = 'CART.CREATE_SUCCESS';
export const SELECT_SUCCESS = 'CART.=SET_SUCCESS';
export const FETCH_CART_FAILED = 'CART.FETCH_CART_FAILED';
export const CONTEXTUALIZATION_FINISHED = 'CART.CONTEXTUALIZATION_FINISHED';
export const SET_BASKET_DELIVERY_ADDRESS = 'CART.SET_BASKET_DELIVERY_ADDRESS';
export const QUOTATE_DELIVERY_FREIGHT = 'CART.QUOTATE_DELIVERY_FREIGHT';
export const VALIDATE_BASKET_FOR_PAYMENT = 'CART.VALIDATE_BASKET_FOR_PAYMENT';

/** Gives the customer a basket with the delivery that was just chosen. */
export const createBasketGroup = () => ({ type: CREATE_BASKET_GROUP }) as const;
export const fetchFailed = () => ({ type: FETCH_CART_FAILED }) as const;
/** Tells the back-end where the basket goes; of a picked-up one only what marketplace sellers send. */
export const setBasketDeliveryAddress = (basketGroupId: string | number, isDynamicBasket: boolean) =>
  ({ type: SET_BASKET_DELIVERY_ADDRESS, payload: { basketGroupId, isDynamicBasket } }) as const;
export const quotateDeliveryFreightStart = () => ({ type: QUOTATE_DELIVERY_FREIGHT }) as const;
/** Goes on to the payment when nothing in the basket stands against it. */
export const validateBasketForPayment = (onNALInvalidProductAlert?: () => void) =>
  ({ type: VALIDATE_BASKET_FOR_PAYMENT, payload: { onNALInvalidProductAlert } }) as const;

interface Slot {
  readonly basketGroupId: string | number | undefined;
  /** The carrier's method, where that is the choice; otherwise the chosen day and hour count. */
  readonly selectedOption?: string;
}
export const SAVE_SCHEDULE_DELIVERY = 'CART.SAVE_SCHEDULE_DELIVERY';
export const saveScheduleDelivery = (slot: Slot) => ({ type: SAVE_SCHEDULE_DELIVERY, payload: slot }) as const;

export const ADD_PRODUCT_START = 'CART.ADD_PRODUCT_START';
export const REMOVE_PRODUCT_START = 'CART.REMOVE_PRODUCT_START';

type Id = string | number;

/** What the cart reads of a product that is put into it. */
export interface CartProduct {
  readonly id: Id | undefined;
  readonly sku?: Id | null | undefined;
  readonly description?: string | null | undefined;
  readonly stock?: boolean | null | undefined;
  readonly totalPrice?: number | null | undefined;
  readonly sellerId?: Id | null | undefined;
}

interface Addition {
  readonly product: CartProduct;
  readonly quantityToAdd: number;
  /** Called when the product could not be added. */
  readonly handleError: () => void;
  readonly isSuggestion?: boolean | undefined;
  readonly isCart?: boolean | undefined;
}
interface Removal {
  readonly product: CartProduct;
  readonly newQuantity: number;
  readonly handleError: () => void;
}

export const addProduct = (payload: Addition) => ({ type: ADD_PRODUCT_START, payload }) as const;
export const removeProduct = (payload: Removal) => ({ type: REMOVE_PRODUCT_START, payload }) as const;
