/*
 * Defines the routes of the Adega store and the functions that open them. The route table first
 * gets the product's prefix, then goes to departmentNavigation, whose general functions are
 * exported here under Adega names. Screens and checkout code therefore share one table: a route
 * renamed there changes for the navigation functions and the list of checkout routes alike.
 */
import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { departmentNavigation } from './departmentNavigation';
import { navigate } from './navigate';
import type { ScheduleParams } from './shopParams';

/**
 * Only the values of SCREEN get the prefix; NAME and TAB_NAME stay as written. The keys matter as
 * well, since departmentNavigation looks routes up by them and its functions do nothing for a key
 * it doesn't find.
 */
export const ADEGA_STACK = addAppProductPrefixToRoutes(ZOVAppProductEnum.ADEGA, {
  NAME: 'adega-stack',
  TAB_NAME: 'adega-tab',
  SCREEN: {
    HOME: 'Home',
    CART: 'Carrinho',
    SCHEDULE: 'Agenda',
    DELIVERY: 'Entrega',
    MY_ADDRESSES: 'Meus Enderecos',
    CREDIT_CARD_FORM: 'Form de Cartao de Credito',
    ORDER_SUMMARY: 'Resumo do Pedido',
    ORDER_DETAIL: 'Detalhe do Pedido',
    PAYMENT_METHOD_SELECTION: 'Selecao de Pagamento',
    ADD_EDIT_ADDRESS: 'Form de Endereco',
    MY_ORDERS: 'Meus Pedidos',
    ORDER_TRACKING: 'Rastreo da Compra',
    PRODUCT_LIST: 'Lista de Produtos',
    STORE: 'Lojas',
    PRODUCT_DETAIL: 'Detalhe do Produto',
    SEARCH: 'Busca',
    RESULT: 'Resultado Busca',
    PRODUCT_SPECIAL: 'Produto Especiais',
    ALREADY_BOUGHT: 'Ja Comprei',
    ORDER_RESCHEDULE: 'Reagendamento da Compra',
    PAYMENT_SUMMARY: 'Resumo de Pagamento',
    CART_DELIVERY: 'Entrega carrinho',
  },
});

/**
 * Taken from the finished table, so these names already carry the prefix.
 */
const { SCREEN } = ADEGA_STACK;

/**
 * popToSearchAdega doesn't pop: it resets the stack to delivery, home and search, in this order.
 */
export const {
  jumpToDepartment: jumpToAdega,
  popToSearchDepartment: popToSearchAdega,
  pushToAddressFormDepartment: pushToAddressFormAdega,
  pushToAlreadyBoughtDepartment: pushToAlreadyBoughtAdega,
  pushToDepartmentCreditCardForm: pushToAdegaCreditCardForm,
  pushToDepartmentDeliveryScreen: pushToAdegaDeliveryScreen,
  pushToDepartmentHome: pushToAdegaHome,
  pushToDepartmentOrderSummary: pushToAdegaOrderSummary,
  pushToDepartmentPaymentMethodSelection: pushToAdegaPaymentMethodSelection,
  pushToDepartmentPaymentSummary: pushToAdegaPaymentSummary,
  pushToDepartmentProductsEspecialList: pushToAdegaProductsEspecialList,
  pushToMyAddressesDepartment: pushToMyAddressesAdega,
  pushToMyOrdersDepartment: pushToMyOrdersAdega,
  pushToOrderTrackingDepartment: pushToOrderTrackingAdega,
  pushToProductDetailDepartment: pushToProductDetailAdega,
  pushToRescheduleDepartment: pushToRescheduleAdega,
  pushToResultDepartment: pushToResultAdega,
  pushToSearchDepartment: pushToSearchAdega,
  pushToStoreSwitchDepartment: pushToStoreSwitchAdega,
  replaceToDepartmentPaymentSummary: replaceToAdegaPaymentSummary,
  resetToDepartmentDelivery: resetToAdegaDelivery,
  resetToDepartmentOrderDetail: resetToAdegaOrderDetail,
  resetToDepartmentOrdersTracking: resetToAdegaOrdersTracking,
  resetToHomeDepartment: resetToHomeAdega,
} = departmentNavigation(ADEGA_STACK);

/**
 * Defined here because the general schedule function takes no parameters, while this one passes
 * them on.
 */
export const pushToScheduleAdega = (params?: ScheduleParams) => navigate(SCREEN.SCHEDULE, params);

/** Checkout routes, which the app closes when the cart changes on another device. */
export const getAdegaCheckoutRoutesNames = () => [
  SCREEN.PAYMENT_METHOD_SELECTION,
  SCREEN.CREDIT_CARD_FORM,
  SCREEN.PAYMENT_SUMMARY,
  SCREEN.ORDER_SUMMARY,
];
