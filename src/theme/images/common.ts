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
import { missingPicture } from './Images';

/** Images of both brands. */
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
  ORBY_CELEBRATE: missingPicture,
  ORBY_CELEBRATE_LEFT: orbyCelebrateLeft,
  ORBY_CELEBRATE_RIGHT: orbyCelebrateRight,
  ORBY_COINS: orbyCoins,
  ORBY_EARN: missingPicture,
  ORBY_BACKGROUND: orbyBackground,
  ORBY_EARN_BACKGROUND: orbyEarnBackground,
  CHALLENGE_BG: challengeBg,
  CHALLENGE_BG_COLORFUL: challengeBgColorful,

  TREE: tree,
  ECO_BAG: ecoBag,
  ECO_LIGHTBULB: ecoLightbulb,
  HEADER_CART_SCAN_GO: missingPicture,
  SCAN: missingPicture,
  PAYMENT_SUCCESS: missingPicture,
  PAYMENT_PHONE: missingPicture,
  INFO_BALLOON: missingPicture,
  MY_DISCOUNT_DRAWER: missingPicture,
  TELVO_HOME_BUTTON: missingPicture,
  WARNING_SELL_ALCOHOL: missingPicture,

  NUR_CARD_PLATINUM: nurCardPlatinum,
  PAYMENT_METHOD_CREDIT_CARD: missingPicture,
  PAYMENT_METHOD_ALIMENTACAO_CARD: missingPicture,
  PAYMENT_CARD: {
    DINERS_FRONT: missingPicture,
    DINERS_BACK: missingPicture,
    ELO_FRONT: missingPicture,
    ELO_BACK: missingPicture,
    MASTERCARD_FRONT: missingPicture,
    MASTERCARD_BACK: missingPicture,
    SODEXO_FRONT: missingPicture,
    SODEXO_BACK: missingPicture,
    TICKET_FRONT: missingPicture,
    TICKET_BACK: missingPicture,
    VISA_FRONT: missingPicture,
    VISA_BACK: missingPicture,
    MULTI_CHEQUE_FRONT: missingPicture,
    MULTI_CHEQUE_BACK: missingPicture,
    PLENAR_CASH_FRONT: missingPicture,
    PLENAR_CASH_BACK: missingPicture,
    MULTI_ALIMENTACAO_FRONT: missingPicture,
    MULTI_ALIMENTACAO_BACK: missingPicture,
    AMEX_FRONT: missingPicture,
    AMEX_BACK: missingPicture,
    VR_FRONT: missingPicture,
    VR_BACK: missingPicture,
    KELMAR_FRONT: missingPicture,
    KELMAR_BACK: missingPicture,
    DAZA_FRONT: missingPicture,
    DAZA_BACK: missingPicture,
    ZURE_ITAU_RU_FRONT: missingPicture,
    ZURE_ITAU_RU_BACK: missingPicture,
    ZURE_ITAU_KE_FRONT: missingPicture,
    ZURE_ITAU_KE_BACK: missingPicture,
    FRESTAL_FRONT: missingPicture,
    FRESTAL_BACK: missingPicture,
    ALELO_FRONT: missingPicture,
    ADEGA_CARD: missingPicture,
  },

  ORDER_STATUS: {
    RECEIVED: missingPicture,
    PAYMENT_APPROVED: missingPicture,
    PROCESSING: missingPicture,
    SEPARATION: missingPicture,
    IN_TRANSPORTATION: missingPicture,
    DELIVERED: missingPicture,
    NOT_APPROVED: missingPicture,
  },
  STAR_IMAGES: {
    STAR: star,
    STAR_DISABLED: starDisabled,
    STAR_CHECKED: starChecked,
    STAR_CHECKED_FILLED: starCheckedFilled,
  },

  // Each brand adds its own images to this group.
  TUTORIAL: {
    MY_LIST_ICON: missingPicture,
    EXPRESS_CASHIER_ICON: missingPicture,
    MY_PRIZES_ICON: missingPicture,
    MY_DISCOUNT_ICON: missingPicture,
  },
} as const;

/** Used in the image lists of both brands. */
export const recipes = missingPicture;
