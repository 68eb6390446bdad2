import { ZOVScanGoFooterEnum } from '@/core/enums/ZOVScanGoFooterEnum';
import { ZOVScanGoMenuCategories as Group } from '@/core/enums/ZOVScanGoMenuCategories';
import type { TextKey } from '@/core/getText';
import { isFinallyRefused } from '@/core/http/refusal';
import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';
import { ORDER_RESUMED, type orderResumed } from '@/features/scan/scanPayment/actions';

import {
  ACTION_CLEAN_ERROR,
  ADD_PRODUCT_BY_CODE_FAILED,
  ADD_PRODUCT_UNIT_FAILED,
  CHANGE_ORDER_TYPE,
  CHANGE_SCAN_TAB,
  CLEAN_CART,
  type CoffeeOrder,
  EMPTY_DIALOG_CLOSE,
  EMPTY_DIALOG_OPEN,
  GET_CART_SUCCESS,
  HIDE_TIMEOUT_CART,
  RESET_COFFEE_ORDER,
  type ScanCartAction,
  SEND_COFFEE_ORDER,
  SEND_COFFEE_ORDER_FAILED,
  SEND_COFFEE_ORDER_SUCCESS,
  type SentBasketGroup,
  SET_ALCOHOLIC_BEVERAGE_FLAG,
  SET_COFFEE_PRODUCTS_ID,
  SET_HAS_ALCOHOLIC_BEVERAGE,
  SET_LOADING,
  SHOW_TIMEOUT_CART,
  VALIDATE_ALCOHOLIC_QRCODE,
  VALIDATE_ALCOHOLIC_QRCODE_FAILED,
  VALIDATE_ALCOHOLIC_QRCODE_SUCCESS,
} from './actions';
import { normalizeProductList } from './normalize';

type Id = string | number;

/** Cart of the products that the customer scans in the store. Amounts are in reais. */
export interface ScanBasket {
  readonly id: Id;
  /** Identifies the cart in every request about it. */
  readonly basketGroupId: Id;
  readonly storeId: Id;
  readonly brand: string;
  readonly customerId: Id;
  readonly productList: readonly ScanAndGoProduct[];
  readonly totalPrice: number;
  readonly totalPricePromotion: number;
  readonly totalDiscount: number;
  readonly lastmodifiedDate?: string | null;
  /** Maximum number of lines. */
  readonly limitQuantity?: number | null;
}

export type GroupedLines = Partial<Record<Group, readonly ScanAndGoProduct[]>>;

export interface ScanCartState {
  /** The cart is being changed. */
  readonly isLoading: boolean;
  /** A scanned bar code couldn't be added. */
  readonly error: boolean;
  readonly actual: ScanBasket | null;
  /** The basket group without its baskets; `id`, `brand` and `customerId` make up the live channel's topic. */
  readonly basketGroupInfo?: Omit<SentBasketGroup, 'baskets'>;
  readonly emptyDialog: boolean;
  readonly timeoutDialog: boolean;
  /** Selected tab of the older footer, and its screen's title. */
  readonly bottomMenu: { readonly currentScreen: ZOVScanGoFooterEnum; readonly title: TextKey };
  readonly order: { readonly isForTravel: boolean };
  readonly coffeeProductsId: readonly Id[];
  readonly orderedCurrentCart: GroupedLines;
  /** Empty until the coffee counter has received the order. */
  readonly coffeeOrder: CoffeeOrder | readonly [];
  /** The cart is paid, but sending its order to the coffee counter failed. */
  readonly hasCoffeeOrderFailed: boolean;
  /** The response was lost, so the coffee counter may have received the order. */
  readonly isCoffeeOrderUnknown: boolean;
  readonly hasAlcoholicBeverage: boolean;
  readonly hasShownAlcoholicBeverageAlert: boolean;
  readonly isValidatingAlcoholicQrCode: boolean;
}

declare module '@/core/state' {
  interface RootState {
    scanCart: ScanCartState;
  }
}

const titles: Partial<Record<ZOVScanGoFooterEnum, TextKey>> = {
  [ZOVScanGoFooterEnum.MENU_COFFEE_TAB]: 'scan:cardapio:header:title',
  [ZOVScanGoFooterEnum.CART_FINISH_TAB]: 'scan:finish:header:title',
};
const tabOf = (currentScreen: ZOVScanGoFooterEnum) => ({
  currentScreen,
  title: titles[currentScreen] ?? 'scan:product:header:title',
});

const initial: ScanCartState = {
  isLoading: false,
  error: false,
  actual: null,
  emptyDialog: false,
  timeoutDialog: false,
  bottomMenu: tabOf(ZOVScanGoFooterEnum.CART_TAB),
  order: { isForTravel: false },
  coffeeProductsId: [],
  orderedCurrentCart: {},
  coffeeOrder: [],
  hasCoffeeOrderFailed: false,
  isCoffeeOrderUnknown: false,
  hasAlcoholicBeverage: false,
  hasShownAlcoholicBeverageAlert: false,
  isValidatingAlcoholicQrCode: false,
};

/** Groups the cart's lines, the last scanned ones first. */
function groupLines(lines: readonly ScanAndGoProduct[], coffee: readonly Id[]): GroupedLines {
  const skus = new Set(coffee.map(String));
  const newestFirst = [...lines].reverse();
  const groups = [
    [Group.COFFEE, newestFirst.filter(({ sku }) => skus.has(String(sku)))],
    [Group.GENERAL, newestFirst.filter(({ sku }) => !skus.has(String(sku)))],
  ] as const;
  return Object.fromEntries(groups.filter(([, group]) => group.length > 0));
}

/** Whether the response to a change arrives after that of a later change. */
const isOutdated = (held: SentBasketGroup | undefined, { id, version }: SentBasketGroup) =>
  held?.id === id && version != null && Number(version) < Number(held?.version ?? 0);

function withCart(state: ScanCartState, group: SentBasketGroup): ScanCartState {
  const { baskets, ...basketGroupInfo } = group;
  const basket = baskets?.find(({ sellerId }) => !sellerId);
  // An empty list may be sent as null; without the field, the cart isn't known.
  if (basket?.productList === undefined || isOutdated(state.basketGroupInfo, group)) return state;
  const { totalPrice, totalPricePromotion } = basket;
  const actual = {
    ...normalizeProductList(basket),
    totalPrice,
    totalPricePromotion,
    totalDiscount: (totalPrice ?? 0) - (totalPricePromotion ?? 0),
  } as unknown as ScanBasket;
  const orderedCurrentCart = groupLines(actual.productList, state.coffeeProductsId);
  return { ...state, basketGroupInfo, actual, orderedCurrentCart };
}

export function CartReducer(state = initial, action: ScanCartAction | ReturnType<typeof orderResumed>): ScanCartState {
  switch (action.type) {
    case SET_LOADING:
      return { ...state, isLoading: action.payload };
    case ACTION_CLEAN_ERROR:
      return { ...state, error: false };
    case ADD_PRODUCT_BY_CODE_FAILED:
      return { ...state, error: true };
    case ADD_PRODUCT_UNIT_FAILED:
      return { ...state, isLoading: false };
    case EMPTY_DIALOG_OPEN:
    case EMPTY_DIALOG_CLOSE:
      return { ...state, emptyDialog: action.type === EMPTY_DIALOG_OPEN };
    case SHOW_TIMEOUT_CART:
    case HIDE_TIMEOUT_CART:
      return { ...state, timeoutDialog: action.type === SHOW_TIMEOUT_CART };
    case GET_CART_SUCCESS:
      return withCart(state, action.payload);
    case CLEAN_CART:
      return { ...state, actual: {} as ScanBasket };
    case CHANGE_SCAN_TAB:
      return { ...state, bottomMenu: tabOf(action.payload) };
    case CHANGE_ORDER_TYPE:
      return { ...state, order: { isForTravel: action.payload } };
    case SEND_COFFEE_ORDER:
      return { ...state, hasCoffeeOrderFailed: false };
    case SEND_COFFEE_ORDER_FAILED: {
      const isCoffeeOrderUnknown = action.payload !== undefined && !isFinallyRefused(action.payload);
      return { ...state, hasCoffeeOrderFailed: true, isCoffeeOrderUnknown };
    }
    case SEND_COFFEE_ORDER_SUCCESS:
      return { ...state, coffeeOrder: action.payload, hasCoffeeOrderFailed: false };
    case RESET_COFFEE_ORDER:
      return { ...state, coffeeOrder: [], hasCoffeeOrderFailed: false, order: { isForTravel: false } };
    case ORDER_RESUMED:
      return { ...state, ...action.payload.scanCart };
    case SET_COFFEE_PRODUCTS_ID: {
      // The cart of an earlier visit may arrive before the coffee menu.
      const orderedCurrentCart = groupLines(state.actual?.productList ?? [], action.payload);
      return { ...state, coffeeProductsId: action.payload, orderedCurrentCart };
    }
    case SET_HAS_ALCOHOLIC_BEVERAGE:
    case SET_ALCOHOLIC_BEVERAGE_FLAG:
      return { ...state, ...action.payload };
    case VALIDATE_ALCOHOLIC_QRCODE:
      return { ...state, isValidatingAlcoholicQrCode: true };
    case VALIDATE_ALCOHOLIC_QRCODE_SUCCESS:
    case VALIDATE_ALCOHOLIC_QRCODE_FAILED:
      return { ...state, isValidatingAlcoholicQrCode: false };
    default:
      return state;
  }
}
