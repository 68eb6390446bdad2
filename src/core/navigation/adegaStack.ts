import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { jumpTo, navigate } from './navigate';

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

export const jumpToAdega = (params?: object) => jumpTo(ADEGA_STACK.TAB_NAME, params);

export const pushToOrderTrackingAdega = (orderId: string | number) =>
  navigate(ADEGA_STACK.SCREEN.ORDER_TRACKING, { orderId });
