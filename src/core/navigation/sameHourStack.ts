import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { jumpTo } from './navigate';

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

export const jumpToSameHour = (params?: object) => jumpTo(SAME_HOUR_STACK.TAB_NAME, params);
