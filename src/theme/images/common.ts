import adegaOrderFinish from './common/adega-order-finish.webp';
import backgroundNavigationFooter from './common/background-navigation-footer.webp';
import casaltoStore from './common/casalto-store.webp';
import challengeBgColorful from './common/challenge-bg-colorful.webp';
import challengeBg from './common/challenge-bg.webp';
import clientRuvixBlue from './common/client-ruvix-blue.webp';
import clientRuvix from './common/client-ruvix.webp';
import ecoBag from './common/eco-bag.webp';
import ecoLightbulb from './common/eco-lightbulb.webp';
import farmaviaStore from './common/farmavia-store.webp';
import icZov from './common/ic-zov.webp';
import keStore from './common/ke-store.webp';
import lineIndicator from './common/line-indicator.webp';
import logoHorizontal from './common/logo-horizontal.webp';
import logoTitle from './common/logo-title.webp';
import nurCardPlatinum from './common/nur-card-platinum.webp';
import orbyBackground from './common/orby-background.webp';
import orbyCelebrateLeft from './common/orby-celebrate-left.webp';
import orbyCelebrateRight from './common/orby-celebrate-right.webp';
import orbyCoins from './common/orby-coins.webp';
import orbyEarnBackground from './common/orby-earn-background.webp';
import orbyLogo from './common/orby-logo.webp';
import ruLogoAdegaVertical from './common/ru-logo-adega-vertical.webp';
import ruLogoQrCode from './common/ru-logo-qr-code.webp';
import ruStore from './common/ru-store.webp';
import saludraStore from './common/saludra-store.webp';
import starCheckedFilled from './common/star-checked-filled.webp';
import starChecked from './common/star-checked.webp';
import starDisabled from './common/star-disabled.webp';
import star from './common/star.webp';
import tree from './common/tree.webp';
import { undrawn } from './Images';

/** The pictures that both brands show. */
export const common = {
  LOGO_HORIZONTAL: logoHorizontal,
  LOGO_TITLE: logoTitle,
  IC_ZOV: icZov,
  CLIENT_RUVIX: clientRuvix,
  CLIENT_RUVIX_BLUE: clientRuvixBlue,
  RU_LOGO_ADEGA_VERTICAL: ruLogoAdegaVertical,
  ADEGA_ORDER_FINISH: adegaOrderFinish,
  RU_LOGO_QR_CODE: ruLogoQrCode,
  RU_STORE: ruStore,
  KE_STORE: keStore,
  SALUDRA_STORE: saludraStore,
  FARMAVIA_STORE: farmaviaStore,
  CASALTO_STORE: casaltoStore,
  BACKGROUND_NAVIGATION_FOOTER: backgroundNavigationFooter,
  LINE_INDICATOR: lineIndicator,

  ORBY_LOGO: orbyLogo,
  ORBY_CELEBRATE: undrawn,
  ORBY_CELEBRATE_LEFT: orbyCelebrateLeft,
  ORBY_CELEBRATE_RIGHT: orbyCelebrateRight,
  ORBY_COINS: orbyCoins,
  ORBY_EARN: undrawn,
  ORBY_BACKGROUND: orbyBackground,
  ORBY_EARN_BACKGROUND: orbyEarnBackground,
  CHALLENGE_BG: challengeBg,
  CHALLENGE_BG_COLORFUL: challengeBgColorful,

  TREE: tree,
  ECO_BAG: ecoBag,
  ECO_LIGHTBULB: ecoLightbulb,
  HEADER_CART_SCAN_GO: undrawn,
  SCAN: undrawn,
  PAYMENT_SUCCESS: undrawn,
  PAYMENT_PHONE: undrawn,
  INFO_BALLOON: undrawn,
  MY_DISCOUNT_DRAWER: undrawn,
  TELVO_HOME_BUTTON: undrawn,
  WARNING_SELL_ALCOHOL: undrawn,

  NUR_CARD_PLATINUM: nurCardPlatinum,
  PAYMENT_METHOD_CREDIT_CARD: undrawn,
  PAYMENT_METHOD_ALIMENTACAO_CARD: undrawn,
  PAYMENT_CARD: {
    DINERS_FRONT: undrawn,
    DINERS_BACK: undrawn,
    ELO_FRONT: undrawn,
    ELO_BACK: undrawn,
    MASTERCARD_FRONT: undrawn,
    MASTERCARD_BACK: undrawn,
    SODEXO_FRONT: undrawn,
    SODEXO_BACK: undrawn,
    TICKET_FRONT: undrawn,
    TICKET_BACK: undrawn,
    VISA_FRONT: undrawn,
    VISA_BACK: undrawn,
    MULTI_CHEQUE_FRONT: undrawn,
    MULTI_CHEQUE_BACK: undrawn,
    PLENAR_CASH_FRONT: undrawn,
    PLENAR_CASH_BACK: undrawn,
    MULTI_ALIMENTACAO_FRONT: undrawn,
    MULTI_ALIMENTACAO_BACK: undrawn,
    AMEX_FRONT: undrawn,
    AMEX_BACK: undrawn,
    VR_FRONT: undrawn,
    VR_BACK: undrawn,
    KELMAR_FRONT: undrawn,
    KELMAR_BACK: undrawn,
    DAZA_FRONT: undrawn,
    DAZA_BACK: undrawn,
    ZURE_ITAU_RU_FRONT: undrawn,
    ZURE_ITAU_RU_BACK: undrawn,
    ZURE_ITAU_KE_FRONT: undrawn,
    ZURE_ITAU_KE_BACK: undrawn,
    FRESTAL_FRONT: undrawn,
    FRESTAL_BACK: undrawn,
    ALELO_FRONT: undrawn,
    ADEGA_CARD: undrawn,
  },

  ORDER_STATUS: {
    RECEIVED: undrawn,
    PAYMENT_APPROVED: undrawn,
    PROCESSING: undrawn,
    SEPARATION: undrawn,
    IN_TRANSPORTATION: undrawn,
    DELIVERED: undrawn,
    NOT_APPROVED: undrawn,
  },
  STAR_IMAGES: {
    STAR: star,
    STAR_DISABLED: starDisabled,
    STAR_CHECKED: starChecked,
    STAR_CHECKED_FILLED: starCheckedFilled,
  },

  // The brands add to these groups.
  TUTORIAL: {
    MY_LIST_ICON: undrawn,
    EXPRESS_CASHIER_ICON: undrawn,
    MY_PRIZES_ICON: undrawn,
    MY_DISCOUNT_ICON: undrawn,
  },
} as const;

/** The same in the lists of both brands. */
export const recipes = undrawn;
