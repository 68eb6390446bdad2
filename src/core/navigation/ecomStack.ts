import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { jumpTo } from './navigate';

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

export const jumpToEcom = (params?: object) => jumpTo(ECOM_STACK.TAB_NAME, params);
