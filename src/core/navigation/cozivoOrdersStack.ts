import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { jumpTo } from './navigate';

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

export const jumpToCozivo = (params?: object) => jumpTo(COZIVO_ORDERS_STACK.TAB_NAME, params);
