/*
 * Defines the route names of the store and the functions that move between its screens. Callers
 * use these functions instead of route names; each one builds the params of its screen and hands
 * them to `navigate`, `push`, `replace` or `reset`. `navigate` updates a screen that is already on
 * top, so params which must not survive from an earlier call are passed explicitly, even as
 * undefined. The resets rebuild the stack from the delivery choice upwards, so that going back
 * leads through the store in a fixed order.
 */
import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { ZOVNavigatedFromEnum } from '../enums/ZOVNavigatedFromEnum';
import { ZOVProductsListTypeEnum } from '../enums/ZOVProductsListTypeEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { jumpTo, navigate, push, replace, reset, type TabTarget } from './navigate';
import { navigateToDeepLink } from './navigateToDeepLink';
import type {
  AddressFormParams,
  CategoryDetailParams,
  CreditCardFormParams,
  DeliveryParams,
  FromShowcase,
  MyAddressesParams,
  OrderDetailParams,
  OrderTrackingParams,
  ProductDetailParams,
  ProductsListParams,
  ScheduleParams,
  SearchParams,
  SearchResultParams,
} from './shopParams';

/**
 * The strings are route identities: a screen has to be registered under the prefixed name, as
 * `navigate` has no effect for a name without a screen. HOME, for example, becomes the ECOM
 * prefix, " - " and "ecommerce:home". Take names from this constant rather than writing them out,
 * since the bare string matches no route.
 */
export const ECOM_STACK = addAppProductPrefixToRoutes(ZOVAppProductEnum.ECOM, {
  NAME: 'ecom-stack',
  TAB_NAME: 'ecom-tab',
  SCREEN: {
    HOME: 'ecommerce:home',
    DELIVERY: 'ecommerce:modo-entrega',
    SEARCH: 'ecommerce:busca:pre-busca',
    CATEGORY_DETAIL: 'Detalhe Categoria',
    RESULT: 'ecommerce:busca:resultados',
    PRODUCTS_LIST: 'ecommerce:categoria',
    MY_DISCOUNT_LIST: 'Red Eruvidad Lista',
    STORE_SWITCH: 'Lojas',
    MY_ADDRESSES: 'ecommerce:enderecos',
    ADD_EDIT_ADDRESS: 'ecommerce:enderecos:novo-endereco',
    SCHEDULE: 'Agenda',
    CART: 'Carrinho',
    GUIDED_PURCHASE: 'ecommerce:minhas-ofertas',
    GUIDED_PURCHASE_DETAIL: 'ecommerce:minhas-ofertas:detalhe',
    PIX_PAYMENT: 'Pague seu Pix',
    ORDER_SUMMARY: 'Resumo do Pedido',
    ORDER_DETAIL: 'Detalhe do Pedido',
    PAYMENT_METHOD_SELECTION: 'Selecao de Pagamento',
    ORDER_ERROR: 'Error na Conclusão',
    CREDIT_CARD_FORM: 'Form de Cartao de Credito',
    PRODUCT_DETAIL: 'ecommerce:produto',
    PRODUCT_SPECIAL: 'ecommerce:especial',
    ALREADY_BOUGHT: 'ecommerce:ja-comprei',
    ORDER_TRACKING: 'ecommerce:historico:detalhe-compra',
    MY_ORDERS: 'ecommerce:historico:home',
    SCAN_PRODUCT: 'Escanner Produto',
    SCHEDULED_PURCHASE: 'Compra Programada',
    ORDER_RESCHEDULE: 'Reagendamento da Compra',
    PAYMENT_SUMMARY: 'Resumo de Pagamento',
    TUTORIAL: 'Tutorial Compra Guiada',
    MY_DISCOUNT: 'Red Eruvidad',
    PAYMENT_METHOD_VALUE_SELECTION: 'Seleção de valor de método de pagamento',
    CART_DELIVERY: 'Entrega carrinho',
  },
});
const { SCREEN } = ECOM_STACK;

export const jumpToEcom = (params?: TabTarget) => jumpTo(ECOM_STACK.TAB_NAME, params);

/**
 * Clears the analytics data of the previous product, special or category: `navigate` merges params into a route that is
 * already open.
 */
export const ofNewContent = (params?: object) => ({ analyticParams: undefined, ...params });

export const pushToAddEditAddress = (isEditMode: boolean, address?: AddressFormParams['address']) =>
  navigate(SCREEN.ADD_EDIT_ADDRESS, { isEditMode, address } satisfies AddressFormParams);
export const pushToAlredyBought = (params?: FromShowcase) => navigate(SCREEN.ALREADY_BOUGHT, params);
export const pushToCategoryDetail = (categoryId: CategoryDetailParams['categoryId']) =>
  navigate(SCREEN.CATEGORY_DETAIL, { categoryId } satisfies CategoryDetailParams);
/**
 * CART_DELIVERY is a different route from DELIVERY, the one at the bottom of the stack after a
 * reset. `origin` tells the screen that it was opened from the cart.
 */
export const pushToDeliveryScreen = () =>
  navigate(SCREEN.CART_DELIVERY, { origin: ZOVNavigatedFromEnum.CART } satisfies DeliveryParams);
export const pushToGuidedPurchaseStore = () => navigate(SCREEN.GUIDED_PURCHASE);
export const pushToMyAddresses = (params?: MyAddressesParams) => navigate(SCREEN.MY_ADDRESSES, params);
export const pushToMyDiscountList = () => navigate(SCREEN.MY_DISCOUNT_LIST);
export const pushToMyDiscountStore = () => navigate(SCREEN.MY_DISCOUNT);
export const pushToMyOrders = (analyticsShowcaseData?: FromShowcase['analyticsShowcaseData']) =>
  navigate(SCREEN.MY_ORDERS, { analyticsShowcaseData } satisfies FromShowcase);
/**
 * Without `origin` the key is still passed as undefined, which overwrites the origin of an earlier
 * call when params are merged.
 */
export const pushToOrderTracking = (orderId: OrderTrackingParams['orderId'], origin?: OrderTrackingParams['origin']) =>
  navigate(SCREEN.ORDER_TRACKING, { orderId, origin } satisfies OrderTrackingParams);
export const pushToPixPayment = () => navigate(SCREEN.PIX_PAYMENT);
export const pushToProductsEspecialList = (params?: FromShowcase) =>
  navigate(SCREEN.PRODUCT_SPECIAL, ofNewContent(params));
/**
 * The link is passed twice: as `categoryLink` for the list and inside `analyticParams` for
 * analytics. `openedAt` takes the current time, so opening the same category again still changes
 * the params of a list that is already open.
 */
export const pushToProductsList = (
  categoryLink: string,
  subcategory?: ProductsListParams['subcategory'],
  analyticsShowcaseData?: FromShowcase['analyticsShowcaseData'],
) =>
  navigate(SCREEN.PRODUCTS_LIST, {
    categoryLink,
    subcategory,
    analyticsShowcaseData,
    listType: ZOVProductsListTypeEnum.DEFAULT,
    analyticParams: { categoryLink },
    openedAt: Date.now(),
  } satisfies ProductsListParams);
/**
 * The order of the spreads decides: `analyticParams` from `params` wins over the cleared value,
 * while `listType` comes last and cannot be overridden. `{ listType: 'default', sorting: 'price'
 * }` thus opens the offers, sorted by price.
 */
export const pushToProductsListOffer = (params?: ProductsListParams) =>
  navigate(SCREEN.PRODUCTS_LIST, { ...ofNewContent(params), listType: ZOVProductsListTypeEnum.OFFERS });
/**
 * `order` is optional in `ScheduleParams` but required here. Only `order` is forwarded, whatever
 * else the argument holds.
 */
export const pushToReschedule = ({ order }: Required<Pick<ScheduleParams, 'order'>>) =>
  navigate(SCREEN.ORDER_RESCHEDULE, { order } satisfies ScheduleParams);
export const pushToResult = (searchTerm: string, totalProductsSearched?: number) =>
  navigate(SCREEN.RESULT, { searchTerm, totalProductsSearched } satisfies SearchResultParams);
export const pushToSchedule = (params?: ScheduleParams) => navigate(SCREEN.SCHEDULE, params);
/** Always opens a new instance, since it belongs to one order. `screen` is its initial route. */
export const pushToScheduledPurchase = (params: Required<OrderDetailParams> & Pick<TabTarget, 'screen'>) =>
  push(SCREEN.SCHEDULED_PURCHASE, params);
/**
 * `detailUrl` is an order number, optionally with the screen to open in place of the brand's page:
 * "7654321/explanation".
 */
export function pushToScheduledPurchaseFromDeeplink({ detailUrl }: { readonly detailUrl: string }) {
  // "7654321/explanation" gives order 7654321 and screen "explanation"; "7654321" leaves `screen`
  // undefined. Further segments are ignored.
  const [orderNumber = '', screen] = detailUrl.split('/');
  // The jump to the tab and the push are handed over as separate callbacks. Text that is no number
  // becomes NaN and then 0, so the screen receives a number in any case. Spreading an undefined or
  // empty `screen` adds no key, which leaves the choice of the initial route to the nested
  // navigator.
  return navigateToDeepLink(jumpToEcom, () =>
    pushToScheduledPurchase({ orderNumber: Number(orderNumber) || 0, ...(screen && { screen }) }),
  );
}
/**
 * The default is an empty string rather than undefined, so a plain call also replaces the term of
 * an earlier search.
 */
export const pushToSearch = (searchTerm = '') => navigate(SCREEN.SEARCH, { searchTerm } satisfies SearchParams);
/**
 * `route` must be a prefixed name from `SCREEN`. The type allows any string, and one without a
 * registered screen leaves the stack unchanged.
 */
export const pushToStore = (route: string = SCREEN.HOME) => navigate(route);
/**
 * A call without a restriction passes undefined explicitly, so that one from an earlier opening
 * does not stay in merged params.
 */
export const pushToStoreCreditCardForm = (cardTypeRestriction?: CreditCardFormParams['cardTypeRestriction']) =>
  navigate(SCREEN.CREDIT_CARD_FORM, { cardTypeRestriction } satisfies CreditCardFormParams);
export const pushToStoreOrderError = () => navigate(SCREEN.ORDER_ERROR);
export const pushToStoreOrderSummary = () => navigate(SCREEN.ORDER_SUMMARY);
export const pushToStorePaymentMethodSelection = () => navigate(SCREEN.PAYMENT_METHOD_SELECTION);
/** Always opens a new instance, even if one is open already. */
export const pushToStorePaymentSummary = () => push(SCREEN.PAYMENT_SUMMARY);
export const pushToStoreProductDetail = (params: ProductDetailParams) =>
  navigate(SCREEN.PRODUCT_DETAIL, ofNewContent(params));
export const pushToStoreSwitch = (params?: FromShowcase) => navigate(SCREEN.STORE_SWITCH, params);
export const pushToTutorial = () => navigate(SCREEN.TUTORIAL);

/**
 * Swaps the top route and keeps the height of the stack, whereas `pushToStorePaymentSummary` adds
 * a route.
 */
export const replaceToStorePaymentSummary = () => replace(SCREEN.PAYMENT_SUMMARY);

/** Resets the stack to the delivery choice with the given routes above it. */
const resetTo = (...above: Parameters<typeof reset>[0]) => reset([{ name: SCREEN.DELIVERY }, ...above]);
/**
 * Second route of the resets below, between the delivery choice and the target. It is a route
 * object, not the name `SCREEN.HOME`.
 */
const HOME = { name: SCREEN.HOME };

/**
 * Rebuilds the stack as DELIVERY, HOME, SEARCH instead of popping, so it works wherever the
 * customer is and whether or not a search was open. SEARCH gets no params here, not even an empty
 * `searchTerm`.
 */
export const popToSearch = () => resetTo(HOME, { name: SCREEN.SEARCH });
/**
 * With nothing above it, DELIVERY is the only route left.
 */
export const resetToStoreDelivery = () => resetTo();
export const resetToStoreHome = () => resetTo(HOME);
/**
 * For order 7 the stack becomes DELIVERY, HOME, ORDER_DETAIL with `{ orderNumber: 7 }`: going back
 * leads to the store's home, not into the checkout just finished.
 */
export const resetToStoreOrderDetail = (orderNumber?: OrderDetailParams['orderNumber']) =>
  resetTo(HOME, { name: SCREEN.ORDER_DETAIL, params: { orderNumber } satisfies OrderDetailParams });
/**
 * Lands on MY_ORDERS, the list, and not on ORDER_TRACKING, which is opened for one `orderId`.
 */
export const resetToStoreOrdersTracking = () => resetTo(HOME, { name: SCREEN.MY_ORDERS });

/** Checkout routes, which the app closes when the cart changes on another device. */
export const getEcomCheckoutRoutesNames = () => [
  SCREEN.PAYMENT_METHOD_SELECTION,
  SCREEN.PIX_PAYMENT,
  SCREEN.CREDIT_CARD_FORM,
  SCREEN.PAYMENT_SUMMARY,
  SCREEN.ORDER_SUMMARY,
];
