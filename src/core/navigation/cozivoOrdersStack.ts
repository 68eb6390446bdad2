/*
 * Defines the routes of the Cozivo orders store and the functions that open them. Most functions
 * come from departmentNavigation, which receives the prefixed route table; the category, product
 * list, order list, error and Pix screens get their own functions below. Both kinds read the same
 * table, so a route name needs changing in one place only.
 */
import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { departmentNavigation, productsListOpener } from './departmentNavigation';
import { navigate } from './navigate';
import type { FromShowcase } from './shopParams';

/**
 * The prefix keeps screens such as Home apart from those of the Adega stack, which uses the same
 * names.
 */
export const COZIVO_ORDERS_STACK = addAppProductPrefixToRoutes(ZOVAppProductEnum.COZIVO_ORDERS, {
  NAME: 'cozivo-orders-stack',
  TAB_NAME: 'cozivo-orders-tab',
  SCREEN: {
    HOME: 'Home',
    DELIVERY: 'Entrega',
    MY_ADDRESSES: 'Meus Enderecos',
    ADD_EDIT_ADDRESS: 'Form de Endereco',
    STORE: 'Lojas',
    SCHEDULE: 'Agenda',
    CART_DELIVERY: 'Entrega carrinho',
    PAYMENT_METHOD_SELECTION: 'Selecao de Pagamento',
    PAYMENT_SUMMARY: 'Resumo de Pagamento',
    CREDIT_CARD_FORM: 'Novo Cartao de Credito',
    ORDER_DETAIL: 'Detalhe do Pedido',
    ORDER_SUMMARY: 'Resumo do Pedido',
    MY_ORDERS: 'Meus Pedidos',
    ORDER_TRACKING: 'Rastreio de compra',
    PIX_PAYMENT: 'Pix',
    CATEGORY_LIST: 'Lista de Categorias',
    PRODUCTS_LIST: 'Lista Produtos',
    PRODUCT_DETAIL: 'Detalhe do Produto',
    ORDER_ERROR: 'Error na Conclusão',
  },
});

const { SCREEN } = COZIVO_ORDERS_STACK;

/**
 * The names don't match one to one. pushToCozivoPaymentSummary opens ORDER_SUMMARY, whereas
 * pushToCozivoSplitSummary and replaceToCozivoPaymentSummary both lead to PAYMENT_SUMMARY. Check
 * the left side before using one of them.
 */
export const {
  jumpToDepartment: jumpToCozivo,
  pushToAddressFormDepartment: pushToAddressFormCozivo,
  pushToDepartmentCreditCardForm: pushToCozivoCreditCardForm,
  pushToDepartmentDeliveryScreen: pushToCozivoDeliveryScreen,
  pushToDepartmentHome: pushToCozivoHome,
  pushToDepartmentOrderSummary: pushToCozivoPaymentSummary,
  pushToDepartmentPaymentMethodSelection: pushToCozivoPaymentMethodSelection,
  pushToDepartmentPaymentSummary: pushToCozivoSplitSummary,
  pushToOrderTrackingDepartment: pushToCozivoOrderTracking,
  pushToProductDetailDepartment: pushToCozivoOrdersProductDetail,
  pushToScheduleDepartment: pushToCozivoSchedule,
  pushToStoreSwitchDepartment: pushToStoreSwitchCozivo,
  replaceToDepartmentPaymentSummary: replaceToCozivoPaymentSummary,
  resetToDepartmentDelivery: resetToCozivoDelivery,
  resetToDepartmentOrderDetail: resetToCozivoOrderDetail,
  resetToDepartmentOrdersTracking: resetToCozivoOrdersTracking,
  resetToHomeDepartment: resetToHomeCozivo,
} = departmentNavigation(COZIVO_ORDERS_STACK);

export interface CategoryListParams {
  readonly initialCategoryId?: string | number | undefined;
  readonly initialCategoryUiLink?: string | undefined;
}

/** Also used as a press handler: ignores the event. */
export const pushToCozivoOrdersCategoryList = ({ initialCategoryId, initialCategoryUiLink }: CategoryListParams = {}) =>
  navigate(SCREEN.CATEGORY_LIST, { initialCategoryId, initialCategoryUiLink });
/**
 * Takes the whole parameter object, unlike the general function for this route, which takes the
 * showcase data alone.
 */
export const pushToCozivoMyOrders = (params?: FromShowcase) => navigate(SCREEN.MY_ORDERS, params);
/**
 * Like the Pix screen, this route is among the shared keys, but departmentNavigation creates no
 * function for it.
 */
export const pushToCozivoOrderError = () => navigate(SCREEN.ORDER_ERROR);
/**
 * Opens one category's products with the default list type; the general list function opens offers
 * instead.
 */
export const pushToCozivoOrderProductsList = productsListOpener(SCREEN.PRODUCTS_LIST);
export const pushToCozivoPixPayment = () => navigate(SCREEN.PIX_PAYMENT);

/** Checkout routes, which the app closes when the cart changes on another device. */
export const getCozivoCheckoutRoutesNames = () => [SCREEN.PAYMENT_METHOD_SELECTION, SCREEN.PAYMENT_SUMMARY];
