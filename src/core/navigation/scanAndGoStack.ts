import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { TAB } from './rootRoutes';

export const SCAN_AND_GO_STACK = addAppProductPrefixToRoutes(`zov:${ZOVAppProductEnum.SCAN_AND_GO}`, {
  NAME: 'scan-and-go-stack',
  TAB_NAME: TAB.TAB_SCAN_AND_GO,
  SCREEN: {
    TUTORIAL_SCREEN: 'tutorial',
    SCAN_AND_GO_COFFEE: 'Jornada Mista',
    BAG_SELECTION: 'checkout:sacolas',
    PAYMENT_METHODS: 'checkout:pagamento',
    INPUT_SECURITY_CODE: 'checkout:confirmacao-cvv',
    ORDER_SUMMARY: 'Resumo do Pedido',
    ORDER_TYPE_SELECTION: 'checkout:cafe:metodo-retirada',
    CREDIT_CARD_FORM: 'checkout:novo-cartao:',
    MY_CARDS: 'Meus Cartoes',
    CARD_DETAIL: 'Detalhe do Card',
    ALCOHOLIC_QRCODE_VALIDATION: 'checkout:loja:alcoolico',
    ORDER_DETAIL: 'checkout:conclusao-sucesso',
    TYPE_BARCODE: 'loja:digitar-codigo-barras',
    TUTORIAL_SCREEN_SHOP_AND_GO: 'Tutorial Duzi & Vu',
    ADDRESS_SCREEN: 'Seleção do Endereço',
    ADD_EDIT_ADDRESS: 'Form de Endereco',
    PHONE_SCREEN: 'Confirmação do Telefone',
    EDIT_PHONE_SCREEN: 'Edição do Telefone',
    QRCODE_FINISH: 'Finalizacao QRCode',
    CONFIRMATION_SCREEN: 'Pedido Confirmado',
    CAMERA: 'loja:leitor-codigo-barras',
    PAYMENT_QRCODE_VALIDATION: 'loja:checkout:validar-compra',
    LAST_PURCHASES: 'historico:home',
    LAST_PURCHASES_DETAILS: 'historico:detalhe-compra',
    CART: 'checkout:carrinho',
    SCAN_PIX: 'checkout:scan-pix',
    SCAN_ORDER_ERROR: 'checkout:order-error',
    SCAN_PRODUCT: 'loja:home',
    MENU_COFFEE: 'cafe:cardapio',
  },
});
