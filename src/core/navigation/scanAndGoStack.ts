import type { SafeCard } from '@/core/models/SafeCard';

import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { jumpTo, navigate, push, type TabTarget } from './navigate';
import { isTabMounted } from './rootNavigation';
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

const { TAB_NAME, SCREEN } = SCAN_AND_GO_STACK;

export const jumpToScanAndGo = (params?: TabTarget) => jumpTo(TAB_NAME, params);

/** Resets the tab to the first screen of a visit, so that going back leaves scan and go. */
const resetTab = (name: string, params?: object) =>
  jumpToScanAndGo({ state: { routes: [{ name, ...(params && { params }) }] } });

export const pushToScanProduct = () => resetTab(SCREEN.SCAN_PRODUCT);
export const pushToMenuCoffee = () => resetTab(SCREEN.MENU_COFFEE);
export const pushToScanAndGoAndCoffee = () => resetTab(SCREEN.SCAN_AND_GO_COFFEE);
export const pushToScanAndGoTutorial = () => jumpToScanAndGo({ screen: SCREEN.TUTORIAL_SCREEN });

/** Opens a screen of the tab. An unmounted tab can't navigate yet, so it is opened with the screen as its target. */
function open(screen: string, params?: object) {
  if (isTabMounted(TAB_NAME)) navigate(screen, params);
  else jumpToScanAndGo({ screen, ...(params && { params }) });
}

export const pushToCamera = () => open(SCREEN.CAMERA);
export const pushToTypeBarcode = () => open(SCREEN.TYPE_BARCODE);
export const pushToCart = () => open(SCREEN.CART);
export const pushToBagSelection = () => open(SCREEN.BAG_SELECTION);
export const pushToOrderTypeSelection = () => open(SCREEN.ORDER_TYPE_SELECTION);
export const pushToAlcoholicQrCodeValidation = () => open(SCREEN.ALCOHOLIC_QRCODE_VALIDATION);
export const pushToPaymentMethods = () => open(SCREEN.PAYMENT_METHODS);
export const pushToInputSecurityCode = () => open(SCREEN.INPUT_SECURITY_CODE);
export const pushToMyCards = () => open(SCREEN.MY_CARDS);
export const pushToLastPurchases = () => open(SCREEN.LAST_PURCHASES);
export const pushToLastPurchaseDetails = () => open(SCREEN.LAST_PURCHASES_DETAILS);

/** A card entered for a single payment. */
export interface TypedCard {
  readonly attributes: readonly { readonly code: string; readonly value: string }[];
}
export interface ScanOrderSummaryParams {
  /** Undefined when paying with a saved card or Pix. */
  readonly creditCardInformation?: TypedCard | undefined;
}
export const pushToScanOrderSummary = (creditCardInformation?: TypedCard) =>
  open(SCREEN.ORDER_SUMMARY, { creditCardInformation } satisfies ScanOrderSummaryParams);

export interface OrderInProgressParams {
  /** The screen was opened again, maybe after the customer has left the store, and can be closed without a question. */
  readonly isReopened?: boolean;
}
/** Resets the tab: a placed order can't be changed any more, and the card's data must not stay in the params. */
const openOrder = (screen: string, isReopened: boolean) =>
  resetTab(screen, { isReopened } satisfies OrderInProgressParams);
export const pushToScanPix = (isReopened = false) => openOrder(SCREEN.SCAN_PIX, isReopened);
export const pushToQrValidation = (isReopened = false) => openOrder(SCREEN.PAYMENT_QRCODE_VALIDATION, isReopened);
export const pushToScanOrderDetail = (isReopened = false) => openOrder(SCREEN.ORDER_DETAIL, isReopened);

export interface ScanCreditCardFormParams {
  readonly newCard?: boolean | undefined;
  /** Whether to request the card's discount once the card is saved. */
  readonly shouldProcessOffer?: boolean | undefined;
  readonly cardInfo?: object | undefined;
}
export const pushToScanCreditCardForm = (newCard?: boolean, shouldProcessOffer?: boolean, cardInfo?: object) =>
  open(SCREEN.CREDIT_CARD_FORM, { newCard, shouldProcessOffer, cardInfo } satisfies ScanCreditCardFormParams);

export interface ScanCardDetailParams {
  readonly card: SafeCard;
}
export const pushToScanCardDetail = (card: SafeCard) =>
  open(SCREEN.CARD_DETAIL, { card } satisfies ScanCardDetailParams);

export interface ScanOrderErrorParams {
  readonly errorCode: string | number;
}
export const pushToScanOrderError = (errorCode: string | number) =>
  resetTab(SCREEN.SCAN_ORDER_ERROR, { errorCode } satisfies ScanOrderErrorParams);

/** Starts shop and go, for new customers with the tutorial. */
export const startShopAndGo = (isKnown: boolean) =>
  resetTab(isKnown ? SCREEN.ADDRESS_SCREEN : SCREEN.TUTORIAL_SCREEN_SHOP_AND_GO);
/** Opens a new tutorial above the current screen: returning to that of the first visit would close the screen. */
export const pushToShopAndGoTutorial = () => push(SCREEN.TUTORIAL_SCREEN_SHOP_AND_GO);
export const pushToAddressSelection = () => open(SCREEN.ADDRESS_SCREEN);
export const pushToPhoneConfirmation = () => open(SCREEN.PHONE_SCREEN);
export const pushToEditPhone = () => open(SCREEN.EDIT_PHONE_SCREEN);
export const pushToQrCodeFinish = () => open(SCREEN.QRCODE_FINISH);
/** Resets the tab: the cart has been handed over, so there is no way back to the ticket. */
export const pushToShopConfirmation = () => resetTab(SCREEN.CONFIRMATION_SCREEN);

export interface ShopAndGoAddressParams {
  readonly isEditMode?: boolean | undefined;
  readonly address?: object | undefined;
}
export const pushToShopAndGoAddEditAddress = (isEditMode?: boolean, address?: object) =>
  open(SCREEN.ADD_EDIT_ADDRESS, { isEditMode, address } satisfies ShopAndGoAddressParams);
