/*
 * Names the screens of the same-hour shop and provides the functions that open them. Most come
 * from departmentNavigation, which receives the whole route table and returns functions that are
 * renamed here for this shop. The remaining ones open a route of the table directly through
 * navigate or, for the general product list, through productsListOpener.
 */
import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { ZOVProductsListTypeEnum } from '../enums/ZOVProductsListTypeEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { departmentNavigation, productsListOpener } from './departmentNavigation';
import { ofNewContent } from './ecomStack';
import { navigate } from './navigate';
import type { FromShowcase, ProductsListParams } from './shopParams';

export const SAME_HOUR_STACK = addAppProductPrefixToRoutes(ZOVAppProductEnum.SAME_HOUR, {
  NAME: 'same-hour-stack',
  TAB_NAME: 'same-hour-tab',
  SCREEN: {
    HOME: 'Home',
    DELIVERY: 'Entrega',
    SCHEDULE: 'Agenda',
    STORE: 'Lojas',
    MY_ADDRESSES: 'Meus Enderecos',
    ADD_EDIT_ADDRESS: 'Form de Endereco',
    CART_DELIVERY: 'Entrega carrinho',
    PRODUCT_DETAIL: 'Detalhe do Produto',
    PRODUCTS_LIST: 'Lista Produtos',
    PAYMENT_METHOD_SELECTION: 'Selecao de Pagamento',
    PIX_PAYMENT: 'Pix',
    CREDIT_CARD_FORM: 'Novo Cartao de Credito',
    ORDER_SUMMARY: 'Resumo do Pedido',
    PAYMENT_SUMMARY: 'Resumo de Pagamento',
    ORDER_DETAIL: 'Detalhe do Pedido',
    ORDER_ERROR: 'Error na Conclusão',
    MY_ORDERS: 'Meus Pedidos',
    ORDER_TRACKING: 'Rastreio da Compra',
  },
});

/**
 * The names returned by addAppProductPrefixToRoutes, not the literals above: 'Home', for one, also
 * stands in the Nur Open Banking table.
 */
const { SCREEN } = SAME_HOUR_STACK;

/**
 * The names don't map word for word: the department's order summary is exported as the payment
 * summary, and its payment summary as the split summary. The replaceTo function keeps the
 * department's wording, so compare both sides before pairing it with a pushTo function.
 */
export const {
  jumpToDepartment: jumpToSameHour,
  pushToAddressFormDepartment: pushToAddressFormSameHour,
  pushToDepartmentCreditCardForm: pushToSameHourCreditCardForm,
  pushToDepartmentDeliveryScreen: pushToSameHourDeliveryScreen,
  pushToDepartmentHome: pushToSameHourHome,
  pushToDepartmentOrderSummary: pushToSameHourPaymentSummary,
  pushToDepartmentPaymentMethodSelection: pushToSameHourPaymentMethodSelection,
  pushToDepartmentPaymentSummary: pushToSameHourSplitSummary,
  pushToOrderTrackingDepartment: pushToSameHourOrderTracking,
  pushToProductDetailDepartment: pushToSameHourProductDetail,
  pushToScheduleDepartment: pushToScheduleSameHour,
  replaceToDepartmentPaymentSummary: replaceToSameHourPaymentSummary,
  resetToDepartmentDelivery: resetToSameHourDelivery,
  resetToDepartmentOrderDetail: resetToSameHourOrderDetail,
  resetToDepartmentOrdersTracking: resetToSameHourOrdersTracking,
  resetToHomeDepartment: resetToHomeSameHour,
} = departmentNavigation(SAME_HOUR_STACK);

/**
 * listType comes after the spread, so it wins over a listType that the params may bring along.
 */
export const pushToProductsListBestSeller = (params?: ProductsListParams) =>
  navigate(SCREEN.PRODUCTS_LIST, { ...ofNewContent(params), listType: ZOVProductsListTypeEnum.BEST_SELLER });
/**
 * Called without params after a call that had some, navigate sets the earlier ones to undefined,
 * so no old value stays on a reused screen.
 */
export const pushToSameHourMyOrders = (params?: FromShowcase) => navigate(SCREEN.MY_ORDERS, params);
export const pushToSameHourOrderError = () => navigate(SCREEN.ORDER_ERROR);
export const pushToSameHourPixPayment = () => navigate(SCREEN.PIX_PAYMENT);
export const pushToSameHourProductsList = productsListOpener(SCREEN.PRODUCTS_LIST);

/** Checkout routes, which the app closes when the cart changes on another device. */
export const getSameHourCheckoutRoutesNames = () => [SCREEN.PAYMENT_METHOD_SELECTION, SCREEN.PAYMENT_SUMMARY];
