/*
 * Defines the routes of the loyalty area, the functions that open them and the param types that
 * their screens receive. Most functions only name a route for `navigate`; the rest pack their
 * arguments into the params, checked against the screen's type with `satisfies` where one is given
 * here. The variants for deep links at the end wrap these functions, so that the loyalty tab is
 * selected as well as the screen opened. The area shares its chatbot routes and the sign-up params
 * with the login area.
 */
import type { SavedCard } from '@/core/models/SavedCard';
import { CozivoOrdersUrlHelper } from '@/utils/CozivoOrdersUrlHelper';

import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import type { TextKey } from '../getText';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { CHATBOT_SCREENS } from './chatbotScreens';
import type { SignUpParams } from './loginStack';
import { jumpTo, navigate, reset, type TabTarget } from './navigate';
import { navigateToDeepLink } from './navigateToDeepLink';
import { type HomeParams, replaceRoot } from './rootNavigation';
import { ROOT_STACKS, TAB } from './rootRoutes';
import { WALLET_STACK } from './walletStack';

/**
 * Screens are registered and found by these strings. MY_CARDS and SAVED_CARDS hold the same one,
 * so `pushToMyCards` and `pushToSavedCards` reach the same route. LOGIN_STACK uses the same prefix
 * and repeats some strings, such as those of SIGN_UP and FAQ, so these names are equal in both
 * areas. A change to such a string in one place separates them.
 */
export const FIDELITY_STACK = addAppProductPrefixToRoutes(ZOVAppProductEnum.FIDELITY, {
  NAME: 'fidelity-stack',
  TAB_NAME: TAB.TAB_FIDELITY,
  SCREEN: {
    CONTACT: 'Fale Conosco',
    HOME: 'Início',
    PREFERENCES: 'Minhas Preferencias',
    NOTIFICATION: 'Notificacoes',
    EXPRESS_CASHIER: 'Zoriz Izirore',
    MY_PRIZES: 'Meus Premios',
    ADEGA: 'Adega',
    DIGITAL_WALLET: 'Carteira Digital',
    SAVED_CARDS: 'Cartões Salvos',
    MY_CARDS: 'Cartões Salvos',
    FAQ: 'FAQ',
    SIGN_UP: 'Cadastro de dados do usuario',
    RESET_PASSWORD: 'Alterar Senha',
    AVAILABLE_STORES: 'Lojas Disponiveis',
    AVAILABLE_STORE_DETAILS: 'Detalhes da Loja Disponivel',
    FIND_STORES: 'Lojas do Ruvena',
    FIND_STORE_DETAIL: 'Detalhes da Loja',
    TUTORIAL: 'Tutorial',
    ABOUT: 'Sobre o programa de fidelidade',
    TAX_COUPON: 'Cupons Fiscais',
    TAX_COUPON_LIST: 'Lista de Cupons Fiscais',
    TAX_COUPON_DETAILS: 'Detalhes do Cupom Fiscal',
    ADD_NEW_CARD: 'Adicionar novo cartão',
    CARD_DETAILS: 'Detalhes do cartão',
    CARD_DETAIL: 'Detalhe do Card',
    USER_TERMS: 'Termos de uso',
    PROGRAM_REGULATIONS: 'Regulamentos do programa',
    PRIVACY_POLITICS: 'Politicas de Privacidade',
    SCAN_GO_TERMS: 'Termos do Dozu rud Az',
    VIRTUAL_MENU_TERMS: 'Termos do Cardapio Virtual',
    VALIDATE_CELLPHONE: 'Validar o celular por sms',
    CONSUMPTION_DETAIL: 'Detalhe de consumo',
    MY_ECONOMY: 'Minha economia',
    RESEARCH: 'Pesquisa de satisfação',
    PURCHASE_HISTORY_SCREEN: 'Meus Pedidos - Duzi&VU',
    PURCHASE_HISTORY_SCREEN_DETAILS: 'Detalhes do Pedido',
    MGM_CREATE_SHARE: 'Convide e Ganhe Home',
    MGM_VOUCHER_HISTORIC: 'Convide e Ganhe Histórico de Convites',
    MGM_HOW_IT_WORKS: 'Convide e Ganhe Como Funciona',
    MGM_PRIZE_DETAIL: 'Convide e Ganhe Vale Compras',
    LAST_PURCHASES: 'Ultimas Compras',
    LAST_PURCHASES_DETAILS: 'Detalhe da compra',
    ORDER_TRACKING: 'Rastreo de Compra',
    ORBY: 'Orby',
    NURPREAPPROVEDSCREEN: 'Pré Aprovado',
    LATEST_NEWS: 'Fique por dentro',
    PROMOTIONS: 'Folheto Digital',
    WINE_CLUB: 'Vinorra',
    NUR_WEBVIEW: 'Peça seu cartão',
    MY_PRIZES_EARN: 'Ganhe Zuvi Vodidud',
    COZIVO_ORDERS: 'Cozivo Encomendas',
    DELETE_USER_DATA: 'Deletar dados do usuário',
    DELETE_USER_DATA_VALIDATION: 'Validação de senha para deletar dados do usuário',
    LOGIN_OPEN_BANKING: 'Login',
    TUTORIAL_IDENTIFICATION: 'Tutorial de identificação no caixa',
    INFORMATION: 'Ajuda da identificação no caixa',
    ID_AVAILABLE_STORES: 'Lojas com identificação no caixa',
    PRODUCT_INFORMATION: 'Informação do Produto',
    ...CHATBOT_SCREENS,
  },
});
const { SCREEN } = FIDELITY_STACK;

/**
 * Selects the tab; `params` can name the screen to show inside it.
 */
export const jumpToFidelity = (params?: TabTarget) => jumpTo(FIDELITY_STACK.TAB_NAME, params);

/** Resets the app to the loyalty home. */
export const replaceToHome = (params?: HomeParams) => replaceRoot(ROOT_STACKS.TABBAR, SCREEN.HOME, params);
/**
 * Another name for `replaceToHome`, with the same optional params: it replaces the root instead of
 * popping routes one by one.
 */
export const popToRoot = replaceToHome;
/**
 * Leaves the tutorial as the only route, so there is no way back from it. `pushToTutorial` opens
 * the same screen on top of the current one.
 */
export const replaceToTutorial = () => reset([{ name: SCREEN.TUTORIAL }]);

export const pushToAbout = () => navigate(SCREEN.ABOUT);
export const pushToAdega = () => navigate(SCREEN.ADEGA);
export const pushToAvailableStores = () => navigate(SCREEN.AVAILABLE_STORES);
export const pushToCardDetails = () => navigate(SCREEN.CARD_DETAILS);
export const pushToConsumptionDetail = () => navigate(SCREEN.CONSUMPTION_DETAIL);
export const pushToContact = () => navigate(SCREEN.CONTACT);
/**
 * DELETE_USER_DATA and DELETE_USER_DATA_VALIDATION, the password check, are separate routes.
 * Neither function passes anything about the other step.
 */
export const pushToDeleteUserDataScreen = () => navigate(SCREEN.DELETE_USER_DATA);
export const pushToDeleteUserDataValidationScreen = () => navigate(SCREEN.DELETE_USER_DATA_VALIDATION);
/** Opens the wallet's first screen, also when another one of the wallet is open. */
export const pushToDigitalWallet = () =>
  navigate(SCREEN.DIGITAL_WALLET, { screen: WALLET_STACK.SCREEN.HOME, pop: true });
export const pushToExpressCashier = () => navigate(SCREEN.EXPRESS_CASHIER);
export const pushToFaq = () => navigate(SCREEN.FAQ);
export const pushToFindStores = () => navigate(SCREEN.FIND_STORES);
export const pushToIdAvailableStores = () => navigate(SCREEN.ID_AVAILABLE_STORES);
export const pushToInformation = () => navigate(SCREEN.INFORMATION);
export const pushToLatestNews = () => navigate(SCREEN.LATEST_NEWS);
export const pushToLoginOpenBanking = () => navigate(SCREEN.LOGIN_OPEN_BANKING);
export const pushToMGMCreateAndShare = () => navigate(SCREEN.MGM_CREATE_SHARE);
export const pushToMGMVoucherHistoric = () => navigate(SCREEN.MGM_VOUCHER_HISTORIC);
/**
 * Opens the same route as `pushToMyAccountFromPolitics`, but without params, which also clears an
 * `isDeleteUserFlow` left by that function.
 */
export const pushToMyAccount = () => navigate(SCREEN.SIGN_UP);
export const pushToMyCards = () => navigate(SCREEN.MY_CARDS);
export const pushToMyEconomy = () => navigate(SCREEN.MY_ECONOMY);
export const pushToMyPrizes = () => navigate(SCREEN.MY_PRIZES);
export const pushToMyPrizesEarn = () => navigate(SCREEN.MY_PRIZES_EARN);
export const pushToNotifications = () => navigate(SCREEN.NOTIFICATION);
export const pushToNurPreApproved = () => navigate(SCREEN.NURPREAPPROVEDSCREEN);
export const pushToPromotionsFromHome = () => navigate(SCREEN.PROMOTIONS);
export const pushToProductInformation = () => navigate(SCREEN.PRODUCT_INFORMATION);
export const pushToPreferences = () => navigate(SCREEN.PREFERENCES);
export const pushToResetPassword = () => navigate(SCREEN.RESET_PASSWORD);
export const pushToSavedCards = () => navigate(SCREEN.SAVED_CARDS);
export const pushToShopAndGoPurchaseHistory = () => navigate(SCREEN.PURCHASE_HISTORY_SCREEN);
export const pushToStaticPrivacyPolitics = () => navigate(SCREEN.PRIVACY_POLITICS);
export const pushToStaticProgramRegulation = () => navigate(SCREEN.PROGRAM_REGULATIONS);
export const pushToStaticScanAndGo = () => navigate(SCREEN.SCAN_GO_TERMS);
export const pushToStaticUserTerms = () => navigate(SCREEN.USER_TERMS);
export const pushToStaticVirtualMenu = () => navigate(SCREEN.VIRTUAL_MENU_TERMS);
export const pushToStoreAvailableDetail = () => navigate(SCREEN.AVAILABLE_STORE_DETAILS);
export const pushToStoreDetail = () => navigate(SCREEN.FIND_STORE_DETAIL);
export const pushToTaxCoupon = () => navigate(SCREEN.TAX_COUPON);
export const pushToTutorial = () => navigate(SCREEN.TUTORIAL);
export const pushToTutorialIdentification = () => navigate(SCREEN.TUTORIAL_IDENTIFICATION);
export const pushToWineClubWebViewFromHome = () => navigate(SCREEN.WINE_CLUB);

/**
 * The flag is required, so each caller has to say whether the card is added from the screen of the
 * customer's cards.
 */
export const pushToAddNewCard = (isMyCardScreen: boolean) => navigate(SCREEN.ADD_NEW_CARD, { isMyCardScreen });
/**
 * The screen gets the card itself rather than an id, so it can show the card without looking it
 * up. The copy in the params does not follow later changes to the saved cards by itself.
 */
export interface CardDetailParams {
  readonly card: SavedCard;
}
export const pushToCardDetail = (card: SavedCard) => navigate(SCREEN.CARD_DETAIL, { card } satisfies CardDetailParams);
/**
 * `isLoggedFlow` marks a customer who is signed in. The login area has a function of the same name
 * that passes no flag and resets its stack.
 */
export const pushToChatbot = () => navigate(SCREEN.CHATBOT, { isLoggedFlow: true });
/**
 * What `makeURI` returns is used directly as the params object, so its shape is the contract with
 * the screen. The type of `place` is taken from `makeURI` and follows its signature.
 */
export const pushToCozivoOrders = (place?: Parameters<typeof CozivoOrdersUrlHelper.makeURI>[0]) =>
  navigate(SCREEN.COZIVO_ORDERS, CozivoOrdersUrlHelper.makeURI(place));
export interface NurParams {
  /** URL of a page of the card company. */
  readonly uri: string;
}
/**
 * The address is passed on as given, without a check or encoding; the caller has to supply a
 * complete one.
 */
export const pushToNur = (uri: string) => navigate(SCREEN.NUR_WEBVIEW, { uri } satisfies NurParams);
/**
 * `SignUpParams` comes from the login area, as both areas use the same params for their sign-up
 * route.
 */
export const pushToMyAccountFromPolitics = () =>
  navigate(SCREEN.SIGN_UP, { isDeleteUserFlow: true } satisfies SignUpParams);
/**
 * Opens the loyalty area's own ORDER_TRACKING, a different route from the store's route of that
 * key. `origin` is fixed to FIDELITY, so the screen can tell where it was opened from.
 */
export const pushToOrderTrackingFromHome = (orderId: string | number) =>
  navigate(SCREEN.ORDER_TRACKING, { orderId, origin: ZOVAppProductEnum.FIDELITY });

export interface ResearchParams {
  /** Contains the interviewee's id. */
  readonly detailUrl?: string;
}
/**
 * Without `params`, or without a `detailUrl` in them, the screen has no interviewee's id and must
 * cope with that.
 */
export const pushToResearch = (params?: ResearchParams) => navigate(SCREEN.RESEARCH, params);

/**
 * Carries the part of the order that the details screen needs, so the list can hand over the order
 * it already holds. The fields have to match the service's names, as nothing is converted on the
 * way.
 */
export interface PurchaseHistoryDetailsParams {
  /** The order, as returned by the ticket service. */
  readonly ticket: {
    readonly id: string;
    /** Format "YYYY-MM-DDTHH:mm:ss.SSS". */
    readonly createdDate: string;
    /**
     * `complement` can be missing or null, and `locationNumber` can be text, so an address line
     * has to be put together with both cases in mind.
     */
    readonly address: {
      readonly street: string;
      readonly locationNumber: string | number;
      readonly complement?: string | null;
      readonly neighborhood: string;
      readonly city: string;
      readonly state: string;
    };
    /** In reais. */
    readonly freight: { readonly price: number };
  };
}
/**
 * Takes the ticket alone and wraps it: the screen reads `params.ticket`, not the fields directly.
 */
export const pushToShopAndGoPurchaseHistoryDetails = (ticket: PurchaseHistoryDetailsParams['ticket']) =>
  navigate(SCREEN.PURCHASE_HISTORY_SCREEN_DETAILS, { ticket } satisfies PurchaseHistoryDetailsParams);
/** Also used as a press handler: ignores the event. */
export const pushToOrby = (initialRoute?: unknown) =>
  navigate(SCREEN.ORBY, typeof initialRoute === 'string' ? { initialRoute } : undefined);
/**
 * Only the id travels, unlike the ticket of a purchase, so the details screen has to obtain the
 * receipt by it.
 */
export interface TaxCouponDetailParams {
  readonly idCoupon: string | number;
}
export const pushToTaxCouponDetails = (idCoupon: TaxCouponDetailParams['idCoupon']) =>
  navigate(SCREEN.TAX_COUPON_DETAILS, { idCoupon } satisfies TaxCouponDetailParams);

/**
 * A period for the receipt list, with its label. Both dates are text with the day first, so
 * comparing them as strings does not give their order in time: "02/01/2024" sorts before
 * "31/12/2023".
 */
export interface MonthRange {
  /**
   * A key of the app's texts, not the text itself: it has to be resolved before it is shown.
   */
  readonly title: TextKey;
  /** Format "DD/MM/YYYY", as is `to`. */
  readonly from: string;
  readonly to: string;
}
export interface TaxCouponListParams {
  /** Months to list receipts of. */
  readonly type: MonthRange;
}
/**
 * Passes the whole range, label included, so the list can show its title without working it out
 * from the dates.
 */
export const pushToTaxCouponList = (type: MonthRange) =>
  navigate(SCREEN.TAX_COUPON_LIST, { type } satisfies TaxCouponListParams);

/**
 * `handleSubmit` is a function, which cannot be serialized: navigation state that holds these
 * params cannot be saved and restored, and a link cannot supply them.
 */
export interface ValidateCellphoneParams {
  /** As entered, with its mask. */
  readonly cellphone: string;
  /** Called when the number is confirmed. */
  readonly handleSubmit: () => void;
}
export const pushToValidateCellphone = (params: ValidateCellphoneParams) => navigate(SCREEN.VALIDATE_CELLPHONE, params);

/**
 * Turns a function that opens a screen into one for deep links. The result takes no arguments, so
 * it suits screens that need no params from the link; the store's scheduled purchase, which reads
 * an order number, builds its own call.
 */
const fromDeeplink = (pushToScreen: () => void) => () => navigateToDeepLink(jumpToFidelity, pushToScreen);

/**
 * These constants read the functions above while the module loads, so they have to stay below
 * them: a `const` used before its declaration throws.
 */
export const pushToContactFromDeeplink = fromDeeplink(pushToContact);
export const pushToExpressCashierFromDeeplink = fromDeeplink(pushToExpressCashier);
export const pushToFindStoresFromDeeplink = fromDeeplink(pushToFindStores);
export const pushToLatestNewsFromDeeplink = fromDeeplink(pushToLatestNews);
export const pushToMGMCreateAndShareFromDeeplink = fromDeeplink(pushToMGMCreateAndShare);
export const pushToMyAccountFromDeeplink = fromDeeplink(pushToMyAccount);
export const pushToMyPrizesFromDeeplink = fromDeeplink(pushToMyPrizes);
export const pushToNotificationsFromDeeplink = fromDeeplink(pushToNotifications);
export const pushToPreferencesFromDeeplink = fromDeeplink(pushToPreferences);
export const pushToResetPasswordFromDeeplink = fromDeeplink(pushToResetPassword);
export const pushToTaxCuponsFromDeeplink = fromDeeplink(pushToTaxCoupon);
/**
 * Wraps the push and not `replaceToTutorial`, so the tutorial opens above what the tab shows.
 */
export const pushToTutorialFromDeeplink = fromDeeplink(pushToTutorial);
/**
 * `pushToDigitalWallet` names the wallet's first screen itself, so the link leads there even if
 * the customer left the wallet open on another one.
 */
export const pushToWalletFromDeeplink = fromDeeplink(pushToDigitalWallet);
