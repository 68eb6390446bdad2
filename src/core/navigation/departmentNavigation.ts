/*
 * Builds the navigation functions that the department stores have in common from a store's route
 * table. Most of them look up a route by its key and pass it to a small helper that does nothing
 * when the store has no such route, so callers needn't know which screens exist. The functions
 * that reset go through resetStack, which builds a new history starting at the delivery choice.
 * Nothing is stored between calls; the functions share only the table they were created with.
 */
import { ZOVNavigatedFromEnum } from '../enums/ZOVNavigatedFromEnum';
import { ZOVProductsListTypeEnum } from '../enums/ZOVProductsListTypeEnum';
import { ofNewContent } from './ecomStack';
import { jumpTo, navigate, push, replace, reset, type TabTarget } from './navigate';
import type {
  AddressFormParams,
  CreditCardFormParams,
  DeliveryParams,
  FromShowcase,
  OrderDetailParams,
  OrderTrackingParams,
  ProductDetailParams,
  ProductsListParams,
  ScheduleParams,
  SearchParams,
  SearchResultParams,
  ShopHomeParams,
} from './shopParams';

/**
 * Keys a store may leave out of its table. A function that uses an absent one does nothing.
 */
type SharedRoute =
  | 'ADD_EDIT_ADDRESS'
  | 'ALREADY_BOUGHT'
  | 'CART'
  | 'CART_DELIVERY'
  | 'CREDIT_CARD_FORM'
  | 'MY_ADDRESSES'
  | 'MY_ORDERS'
  | 'ORDER_DETAIL'
  | 'ORDER_ERROR'
  | 'ORDER_RESCHEDULE'
  | 'ORDER_SUMMARY'
  | 'ORDER_TRACKING'
  | 'PAYMENT_METHOD_SELECTION'
  | 'PAYMENT_SUMMARY'
  | 'PIX_PAYMENT'
  | 'PRODUCT_DETAIL'
  | 'PRODUCT_SPECIAL'
  | 'PRODUCTS_LIST'
  | 'RESULT'
  | 'SCHEDULE'
  | 'SEARCH'
  | 'STORE';

export interface DepartmentStack {
  readonly TAB_NAME: string;
  /**
   * DELIVERY and HOME are required because the resets build on them.
   */
  readonly SCREEN: Readonly<Record<'DELIVERY' | 'HOME', string> & Partial<Record<SharedRoute, string>>>;
}

/** Does nothing if the store variant has no such screen. */
const open = (name: string | undefined, params?: object) => {
  if (name) navigate(name, params);
};

/** Returns a function that opens a category's products in this route. */
export const productsListOpener =
  (route: string) =>
  (
    categoryLink: string,
    subcategory?: ProductsListParams['subcategory'],
    analyticsShowcaseData?: FromShowcase['analyticsShowcaseData'],
  ) =>
    navigate(route, {
      ...ofNewContent({ categoryLink, subcategory, analyticsShowcaseData }),
      listType: ZOVProductsListTypeEnum.DEFAULT,
      openedAt: Date.now(),
    } satisfies ProductsListParams);

/**
 * Creates the navigation functions of a department store from its route table. Without one they do nothing, as in the
 * grocery store.
 */
export function departmentNavigation(ecomTypeStack?: DepartmentStack) {
  // Without a stack every look-up in this empty table gives undefined, which the helpers below
  // treat as an absent screen.
  const screens: Partial<DepartmentStack['SCREEN']> = ecomTypeStack?.SCREEN ?? {};

  /** Resets the stack to the delivery choice with these routes above it, so that going back always ends there. */
  const resetStack = (...above: { readonly name: string | undefined; readonly params?: object }[]) => {
    // Drops routes without a name and keeps the order, with the delivery choice at the bottom.
    const routes = [{ name: screens.DELIVERY }, ...above].flatMap(({ name, ...route }) =>
      name ? { name, ...route } : [],
    );
    // The list has one route more than above only if none was dropped, so a reset happens
    // completely or not at all. For the order list, above has 2 routes and the full list 3; if the
    // store had no MY_ORDERS, 2 > 2 would be false and the current history would stay.
    if (routes.length > above.length) reset(routes);
  };
  const home = (userName?: string) => ({ name: screens.HOME, params: { userName } satisfies ShopHomeParams });
  // Used beneath another screen, where no user name is at hand to pass.
  const plainHome = { name: screens.HOME };

  // None of these functions uses this, so the stacks can destructure and rename them.
  return {
    ecomTypeStack,
    // Switches by tab name, not by a route of SCREEN, and therefore checks the stack itself.
    jumpToDepartment: (params?: TabTarget) => {
      if (ecomTypeStack) jumpTo(ecomTypeStack.TAB_NAME, params);
    },

    resetToDepartmentDelivery: () => resetStack(),
    resetToHomeDepartment: (userName?: string) => resetStack(home(userName)),
    // Ends on the list of orders, not on ORDER_TRACKING, which needs an order's id.
    resetToDepartmentOrdersTracking: () => resetStack(plainHome, { name: screens.MY_ORDERS }),
    resetToDepartmentOrderDetail: (orderNumber?: OrderDetailParams['orderNumber']) =>
      resetStack(plainHome, { name: screens.ORDER_DETAIL, params: { orderNumber } satisfies OrderDetailParams }),
    // Replaces the history instead of going back through it, so it also works when no search
    // screen is open.
    popToSearchDepartment: () => resetStack(plainHome, { name: screens.SEARCH }),

    // The helper accepts any object as parameters; satisfies checks them against the type of the
    // target screen.
    pushToDepartmentHome: (userName?: string) => open(screens.HOME, { userName } satisfies ShopHomeParams),
    // Opens the delivery step of the cart, a different route from DELIVERY, which the resets put
    // at the bottom.
    pushToDepartmentDeliveryScreen: () =>
      open(screens.CART_DELIVERY, { origin: ZOVNavigatedFromEnum.CART } satisfies DeliveryParams),
    pushToStoreSwitchDepartment: () => open(screens.STORE),
    pushToMyAddressesDepartment: (analyticsShowcaseData?: FromShowcase['analyticsShowcaseData']) =>
      open(screens.MY_ADDRESSES, { analyticsShowcaseData } satisfies FromShowcase),
    pushToAddressFormDepartment: (isEditMode?: boolean, address?: AddressFormParams['address']) =>
      open(screens.ADD_EDIT_ADDRESS, { isEditMode, address } satisfies AddressFormParams),
    pushToScheduleDepartment: () => open(screens.SCHEDULE),
    pushToRescheduleDepartment: ({ order }: Required<Pick<ScheduleParams, 'order'>>) =>
      open(screens.ORDER_RESCHEDULE, { order } satisfies ScheduleParams),

    pushToDepartmentPaymentMethodSelection: () => open(screens.PAYMENT_METHOD_SELECTION),
    pushToDepartmentCreditCardForm: (cardTypeRestriction?: CreditCardFormParams['cardTypeRestriction']) =>
      open(screens.CREDIT_CARD_FORM, { cardTypeRestriction } satisfies CreditCardFormParams),
    pushToDepartmentOrderSummary: () => open(screens.ORDER_SUMMARY),
    /** Always opens a new instance, even if one is open already. */
    pushToDepartmentPaymentSummary: () => {
      // Calls push directly, because the common helper uses navigate.
      if (screens.PAYMENT_SUMMARY) push(screens.PAYMENT_SUMMARY);
    },
    replaceToDepartmentPaymentSummary: () => {
      if (screens.PAYMENT_SUMMARY) replace(screens.PAYMENT_SUMMARY);
    },

    pushToMyOrdersDepartment: (analyticsShowcaseData?: FromShowcase['analyticsShowcaseData']) =>
      open(screens.MY_ORDERS, { analyticsShowcaseData } satisfies FromShowcase),
    pushToOrderTrackingDepartment: (orderId: OrderTrackingParams['orderId']) =>
      open(screens.ORDER_TRACKING, { orderId } satisfies OrderTrackingParams),

    pushToProductDetailDepartment: (params: ProductDetailParams) => open(screens.PRODUCT_DETAIL, ofNewContent(params)),
    // listType comes after the spread, so a list type in params can't replace OFFERS.
    pushToDepartmentProductsListOffer: (params?: ProductsListParams) =>
      open(screens.PRODUCTS_LIST, { ...ofNewContent(params), listType: ZOVProductsListTypeEnum.OFFERS }),
    pushToDepartmentProductsEspecialList: (analyticsShowcaseData?: FromShowcase['analyticsShowcaseData']) =>
      open(screens.PRODUCT_SPECIAL, ofNewContent({ analyticsShowcaseData })),
    pushToAlreadyBoughtDepartment: (params?: FromShowcase) => open(screens.ALREADY_BOUGHT, params),
    pushToSearchDepartment: (searchTerm = '') => open(screens.SEARCH, { searchTerm } satisfies SearchParams),
    pushToResultDepartment: (
      searchTerm: string,
      totalProductsSearched?: number,
      analyticsShowcaseData?: FromShowcase['analyticsShowcaseData'],
    ) =>
      open(screens.RESULT, { searchTerm, totalProductsSearched, analyticsShowcaseData } satisfies SearchResultParams),
  };
}
