/*
 * Defines the actions of the scan and go cart: a constant for each type and functions that build
 * the actions. A request such as adding a unit is followed by an action for its outcome, but the
 * lines themselves change only when `getCartSuccess` brings the back-end's basket group.
 * `CartReducer` handles some of the types and returns the state unchanged for the others. The
 * union at the end is derived from this module's exports, so a new action function has to be
 * exported here to be part of it.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { ZOVScanGoFooterEnum } from '@/core/enums/ZOVScanGoFooterEnum';
import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';

/**
 * The constant type keeps the exact text, such as `SCAN_CART.EMPTY`, instead of widening it to
 * string; without it a `switch` on the type couldn't tell the payloads apart. The prefix keeps the
 * types apart from those of other features.
 */
const typeOf = <Name extends string>(name: Name) => `SCAN_CART.${name}` as const;

export const ACTION_CLEAN_ERROR = typeOf('ACTION_CLEAN_ERROR');
export const ADD_PRODUCT_BY_CODE = typeOf('ADD_PRODUCT_BY_CODE');
/**
 * The reducer has no case for the successful changes of products; it waits for GET_CART_SUCCESS
 * instead.
 */
export const ADD_PRODUCT_BY_CODE_SUCCESS = typeOf('ADD_PRODUCT_BY_CODE_SUCCESS');
/**
 * Raises the cart's `error`, which stays until ACTION_CLEAN_ERROR.
 */
export const ADD_PRODUCT_BY_CODE_FAILED = typeOf('ADD_PRODUCT_BY_CODE_FAILED');
export const ADD_PRODUCT_UNIT = typeOf('ADD_PRODUCT_UNIT');
export const ADD_PRODUCT_UNIT_SUCCESS = typeOf('ADD_PRODUCT_UNIT_SUCCESS');
/**
 * Also ends the loading state, unlike the failure of a scanned bar code.
 */
export const ADD_PRODUCT_UNIT_FAILED = typeOf('ADD_PRODUCT_UNIT_FAILED');
export const REMOVE_PRODUCT_UNIT = typeOf('REMOVE_PRODUCT_UNIT');
export const REMOVE_PRODUCT_UNIT_SUCCESS = typeOf('REMOVE_PRODUCT_UNIT_SUCCESS');
export const REMOVE_PRODUCT_UNIT_FAILED = typeOf('REMOVE_PRODUCT_UNIT_FAILED');
export const REMOVE_PRODUCT = typeOf('REMOVE_PRODUCT');
export const REMOVE_PRODUCT_SUCCESS = typeOf('REMOVE_PRODUCT_SUCCESS');
export const UPDATE_BAG_QUANTITY = typeOf('UPDATE_BAG_QUANTITY');
export const UPDATE_BAG_QUANTITY_SUCCESS = typeOf('UPDATE_BAG_QUANTITY_SUCCESS');
export const UPDATE_BAG_QUANTITY_FAILED = typeOf('UPDATE_BAG_QUANTITY_FAILED');
export const EMPTY = typeOf('EMPTY');
export const EMPTY_SUCCESS = typeOf('EMPTY_SUCCESS');
export const EMPTY_FAIL = typeOf('EMPTY_FAIL');
export const EMPTY_DIALOG_OPEN = typeOf('EMPTY_DIALOG_OPEN');
export const EMPTY_DIALOG_CLOSE = typeOf('EMPTY_DIALOG_CLOSE');
export const FETCH_CART = typeOf('FETCH_CART');
/**
 * The reducer drops the response if its version is older than the held one of the same group, or
 * if the store's own basket or its product list is absent.
 */
export const GET_CART_SUCCESS = typeOf('GET_CART_SUCCESS');
/**
 * Leaves an empty object as the cart, not the initial null, so its fields may be undefined
 * afterwards.
 */
export const CLEAN_CART = typeOf('CLEAN_CART');
export const CREATE_BASKET_FINISHED = typeOf('CREATE_BASKET_FINISHED');
export const SET_LOADING = typeOf('SET_LOADING');
export const SHOW_TIMEOUT_CART = typeOf('SHOW_TIMEOUT_CART');
export const HIDE_TIMEOUT_CART = typeOf('HIDE_TIMEOUT_CART');
export const CHANGE_SCAN_TAB = typeOf('CHANGE_SCAN_TAB');
export const CHANGE_ORDER_TYPE = typeOf('CHANGE_ORDER_TYPE');
export const SEND_COFFEE_ORDER = typeOf('SEND_COFFEE_ORDER');
export const SEND_COFFEE_ORDER_SUCCESS = typeOf('SEND_COFFEE_ORDER_SUCCESS');
export const SEND_COFFEE_ORDER_FAILED = typeOf('SEND_COFFEE_ORDER_FAILED');
export const RESET_COFFEE_ORDER = typeOf('RESET_COFFEE_ORDER');
/**
 * Regroups the lines already in the cart too, so the coffee menu and the cart may arrive in either
 * order.
 */
export const SET_COFFEE_PRODUCTS_ID = typeOf('SET_COFFEE_PRODUCTS_ID');
export const CHECK_ALCOHOLIC_BEVERAGES = typeOf('CHECK_ALCOHOLIC_BEVERAGES');
export const SET_HAS_ALCOHOLIC_BEVERAGE = typeOf('SET_HAS_ALCOHOLIC_BEVERAGE');
export const SET_ALCOHOLIC_BEVERAGE_FLAG = typeOf('SET_ALCOHOLIC_BEVERAGE_FLAG');
export const VALIDATE_ALCOHOLIC_QRCODE = typeOf('VALIDATE_ALCOHOLIC_QRCODE');
export const VALIDATE_ALCOHOLIC_QRCODE_SUCCESS = typeOf('VALIDATE_ALCOHOLIC_QRCODE_SUCCESS');
export const VALIDATE_ALCOHOLIC_QRCODE_FAILED = typeOf('VALIDATE_ALCOHOLIC_QRCODE_FAILED');
export const CONTINUE_TO_CHECKOUT = typeOf('CONTINUE_TO_CHECKOUT');

type Id = string | number;
/** `quantity` is the number of units to add or to remove. */
export type UnitChange = Pick<ScanAndGoProduct, 'id' | 'quantity'> & Partial<ScanAndGoProduct>;

/**
 * Copies the line, so the one in the state keeps its quantity. For a line of 5 units,
 * `unitsOf(line, 1)` describes a change by one unit, not a new total of 1.
 */
export const unitsOf = (line: UnitChange, quantity: number): UnitChange => Object.assign({}, line, { quantity });

/** A basket as the back-end sends it. */
export interface SentBasket {
  /**
   * Empty for the store's own basket, the only one that scan and go uses.
   */
  readonly sellerId?: Id | null;
  /**
   * Null means an empty list. If the field is absent the content isn't known, and the reducer
   * keeps the cart it has.
   */
  readonly productList?: readonly object[] | null;
  /**
   * Total before promotions. The reducer subtracts the promotional total to get the discount, for
   * example 30 - 24 = 6, and counts a missing amount as 0.
   */
  readonly totalPrice?: number;
  readonly totalPricePromotion?: number;
}
/** All baskets of a visit as the back-end sends them. */
export interface SentBasketGroup {
  /**
   * Versions are compared only between responses with the same id.
   */
  readonly id?: Id;
  readonly basketGroupId?: Id;
  readonly brand?: string | null;
  readonly customerId?: number | string | null;
  /** Increases with each change. */
  readonly version?: number | null;
  /**
   * Split off before the rest is stored as `basketGroupInfo`.
   */
  readonly baskets?: readonly SentBasket[] | null;
}

/** Response of the coffee counter to an order. */
export interface CoffeeOrder {
  /**
   * Each level may be missing, so read it with optional chaining.
   */
  readonly data?: { readonly orderId?: Id | null } | null;
}

/**
 * Lets the handler call the button's callback without checking whether there is one.
 */
const noop = () => {};

export const cleanError = () => ({ type: ACTION_CLEAN_ERROR }) as const;
/** `setCardButtonLoader` is called with false once the product is in the cart or was refused. */
export const addProductByCode = (ean: string, setCardButtonLoader: (isLoading: boolean) => void = noop) =>
  ({ type: ADD_PRODUCT_BY_CODE, payload: { ean, setCardButtonLoader } }) as const;
export const addProductByCodeSuccess = (payload?: unknown) => ({ type: ADD_PRODUCT_BY_CODE_SUCCESS, payload }) as const;
export const addProductByCodeFailed = () => ({ type: ADD_PRODUCT_BY_CODE_FAILED }) as const;
export const addProductUnit = (line: UnitChange) => ({ type: ADD_PRODUCT_UNIT, payload: line }) as const;
export const addProductUnitSuccess = () => ({ type: ADD_PRODUCT_UNIT_SUCCESS }) as const;
export const addProductUnitFailed = () => ({ type: ADD_PRODUCT_UNIT_FAILED }) as const;
export const removeProductUnit = (line: UnitChange) => ({ type: REMOVE_PRODUCT_UNIT, payload: line }) as const;
export const removeProductUnitSuccess = () => ({ type: REMOVE_PRODUCT_UNIT_SUCCESS }) as const;
/**
 * Wraps the line in `product`, whereas the request has the line itself as its payload.
 */
export const removeProductUnitFailed = (line: UnitChange) =>
  ({ type: REMOVE_PRODUCT_UNIT_FAILED, payload: { product: line } }) as const;
export const removeProduct = (payload: { readonly id: Id }) => ({ type: REMOVE_PRODUCT, payload }) as const;
export const removeProductSuccess = (payload?: unknown) => ({ type: REMOVE_PRODUCT_SUCCESS, payload }) as const;
export const updateBagQuantity = (count: number) => ({ type: UPDATE_BAG_QUANTITY, payload: count }) as const;
export const updateBagQuantitySuccess = () => ({ type: UPDATE_BAG_QUANTITY_SUCCESS }) as const;
export const updateBagQuantityFailed = (error?: unknown) =>
  ({ type: UPDATE_BAG_QUANTITY_FAILED, payload: error }) as const;
export const empty = () => ({ type: EMPTY }) as const;
export const emptySuccess = (answer?: unknown) => ({ type: EMPTY_SUCCESS, payload: answer }) as const;
export const emptyFail = () => ({ type: EMPTY_FAIL }) as const;
export const emptyDialogOpen = () => ({ type: EMPTY_DIALOG_OPEN }) as const;
export const emptyDialogClose = () => ({ type: EMPTY_DIALOG_CLOSE }) as const;
export const fetchCart = (basketGroupId: Id) => ({ type: FETCH_CART, payload: basketGroupId }) as const;
/** Replaces the cart by the back-end's current one. */
export const getCartSuccess = (basketGroup: SentBasketGroup) =>
  ({ type: GET_CART_SUCCESS, payload: basketGroup }) as const;
export const cleanCart = () => ({ type: CLEAN_CART }) as const;
/**
 * One type serves both outcomes, so whoever waits for it must look at the flag, not just at the
 * type.
 */
export const createBasketFinished = (ok: boolean) =>
  ({ type: CREATE_BASKET_FINISHED, payload: { hasFinishedWithSuccess: ok } }) as const;
/**
 * The state stays loading until this is dispatched with false or adding a unit fails.
 */
export const setLoading = (isLoading: boolean) => ({ type: SET_LOADING, payload: isLoading }) as const;
export const showTimeOutDialog = () => ({ type: SHOW_TIMEOUT_CART }) as const;
export const hideTimeOutDialog = () => ({ type: HIDE_TIMEOUT_CART }) as const;
/**
 * Sets the title along with the tab; a tab without a title of its own gets that of the product
 * screen.
 */
export const changeScanTab = (tab: ZOVScanGoFooterEnum) => ({ type: CHANGE_SCAN_TAB, payload: tab }) as const;
export const changeOrderType = (isForTravel: boolean) => ({ type: CHANGE_ORDER_TYPE, payload: isForTravel }) as const;
/**
 * Clears the mark of an earlier failure for the new attempt, but leaves `isCoffeeOrderUnknown` as
 * it was.
 */
export const sendCoffeeOrder = () => ({ type: SEND_COFFEE_ORDER }) as const;
/**
 * The response replaces the empty list in `coffeeOrder`, which is how a received order is
 * recognised.
 */
export const sendCoffeeOrderSuccess = (payload: CoffeeOrder) => ({ type: SEND_COFFEE_ORDER_SUCCESS, payload }) as const;
/** Without an error the order wasn't sent. */
export const sendCoffeeOrderFailed = (error?: unknown) => ({ type: SEND_COFFEE_ORDER_FAILED, payload: error }) as const;
/**
 * Also sets `isForTravel` back to false, so the choice doesn't carry over to the next order.
 */
export const resetCoffeeOrder = () => ({ type: RESET_COFFEE_ORDER }) as const;
/** Stores the SKUs of the products that the store's coffee counter sells. */
export const setCoffeeProductsId = (skus: readonly Id[]) => ({ type: SET_COFFEE_PRODUCTS_ID, payload: skus }) as const;
export const checkAlcoholicBeverages = (cart: SentBasket | null | undefined) =>
  ({ type: CHECK_ALCOHOLIC_BEVERAGES, payload: { cart } }) as const;
/**
 * The reducer spreads this payload into the state, so the key must be named exactly like the
 * state's field. The same holds for the flag below.
 */
export const setHasAlcoholicBeverage = (hasAlcoholicBeverage: boolean) =>
  ({ type: SET_HAS_ALCOHOLIC_BEVERAGE, payload: { hasAlcoholicBeverage } }) as const;
export const setAlcoholicBeverageFlag = (hasShownAlcoholicBeverageAlert: boolean) =>
  ({ type: SET_ALCOHOLIC_BEVERAGE_FLAG, payload: { hasShownAlcoholicBeverageAlert } }) as const;
/**
 * Marks the validation as running until one of its two outcomes arrives. `id` is unknown because
 * it comes from a scanned code, so it has to be checked before use.
 */
export const validateAlcoholicQrCode = (qrData: { readonly id?: unknown }) =>
  ({ type: VALIDATE_ALCOHOLIC_QRCODE, payload: qrData }) as const;
export const validateAlcoholicQrCodeSuccess = () => ({ type: VALIDATE_ALCOHOLIC_QRCODE_SUCCESS }) as const;
export const validateAlcoholicQrCodeFailed = () => ({ type: VALIDATE_ALCOHOLIC_QRCODE_FAILED }) as const;
export const continueToCheckout = () => ({ type: CONTINUE_TO_CHECKOUT }) as const;

/** The actions that the reducer handles. */
export type ScanCartAction = ActionsOf<typeof import('./actions')>;
