/*
 * Builds the image table of brand ke. It starts with the common images and adds this brand's own
 * files, marking with missingPicture the names that have no image here. The Images type checks the
 * result, so a new required name has to be added below before the table compiles. Several keys
 * share one picture, which means that replacing a file can change more than one place in the app.
 * Nested groups are replaced whole by the spread, so a group that also has common entries must
 * copy them in.
 */
import { common, recipes } from '../common';
import { type Images, missingPicture } from '../Images';
import activeClock from './active-clock.webp';
import appUnderMaintenance from './app-under-maintenance.webp';
import check from './check.webp';
import hourglass from './hourglass.webp';
import identification from './identification.webp';
import inappReview from './inapp-review.webp';
import loadFailed from './load-failed.webp';
import localization from './localization.webp';
import marker from './marker.webp';
import noConnection from './no-connection.webp';
import nurCardGold from './nur-card-gold.webp';
import nurCardInternational from './nur-card-international.webp';
import nurCardLogin from './nur-card-login.webp';
import nurCardNoVariant from './nur-card-no-variant.webp';
import offersBanner from './offers-banner.webp';
import openBankingPreLoginBanner from './open-banking-pre-login-banner.webp';
import orderCanceled from './order-canceled.webp';
import orderFinish from './order-finish.webp';
import passwordRecovery from './password-recovery.webp';
import programmeLogo from './programme-logo.webp';
import qrCodeFailed from './qr-code-failed.webp';
import qrCode from './qr-code.webp';
import qrCodeFinish from './qrcode-finish.webp';
import rate from './rate.webp';
import researchIntroductionCover from './research-introduction-cover.webp';
import researchThanksCover from './research-thanks-cover.webp';
import researchUnavailableCover from './research-unavailable-cover.webp';
import scheduledPurchase from './scheduled-purchase.webp';
import shop from './shop.webp';
import storeSign from './store-sign.webp';
import truck from './truck.webp';
import welcome from './welcome.webp';
import whiteMarker from './white-marker.webp';
import zoomGesture from './zoom-gesture.webp';

/**
 * Shared by the three discount titles below, so giving this one a picture fills them all.
 * MY_DISCOUNT_TITLE_TUTORIAL is set separately and would stay without one.
 */
const myDiscountTitle = missingPicture;

/**
 * The common table is spread first because later keys win: placed last, its TUTORIAL would
 * overwrite the one built below and lose the brand's seven entries. That group spreads
 * common.TUTORIAL again for the opposite reason, since without it the four common icons would be
 * gone. The annotation reports both a required key that is left out and a written key that Images
 * doesn't know. Some repeats are relied on: the four logo keys must hold the same picture, as the
 * brand test expects a single one, and NUR_CARD is the same image as NUR_CARD_NO_VARIANT.
 */
export const images: Images = {
  ...common,
  LOGO_HEADER: programmeLogo,
  INVERTED_LOGO_HEADER: programmeLogo,
  LOGO_LOGIN: programmeLogo,
  STORE_LIST_ICON: programmeLogo,
  STORE_SIGN: storeSign,
  BRAND_STORE: common.KE_STORE,
  MY_DISCOUNT_TITLE: myDiscountTitle,
  MY_DISCOUNT_TITLE_TUTORIAL: missingPicture,
  MY_DISCOUNT_LIST_TITLE: myDiscountTitle,
  MY_DISCOUNT_TITLE_ECOM: myDiscountTitle,
  MY_PRIZES_TITLE: missingPicture,
  MY_PRIZES_TITLE_TUTORIAL: missingPicture,

  LOAD_FAILED: loadFailed,
  ORDER_FINISH: orderFinish,
  APP_UNDER_MAINTENANCE: appUnderMaintenance,
  NO_CONNECTION: noConnection,
  NUR_CARD: nurCardNoVariant,
  NUR_CARD_GOLD: nurCardGold,
  NUR_CARD_INTERNATIONAL: nurCardInternational,
  NUR_CARD_NO_VARIANT: nurCardNoVariant,
  NUR_CARD_LOGIN: nurCardLogin,
  NUR_PRE_APPROVED_BANNER: missingPicture,
  NUR_APPROVED_BANNER: missingPicture,
  OPEN_BANKING_PRE_LOGIN_BANNER: openBankingPreLoginBanner,
  ZOOM_GESTURE: zoomGesture,
  SONORIX_LOGO: missingPicture,
  PRIZE_REDEEM_BACKGROUND: missingPicture,
  ACTIVE_CLOCK: activeClock,
  CHECK: check,
  FEATURED_PRIZE: missingPicture,
  GUIDED_PURCHASE_ECOM_HOME_BANNER: offersBanner,
  HOURGLASS: hourglass,
  INAPP_REVIEW: inappReview,
  INFO: missingPicture,
  LOCALIZATION: localization,
  MARKER: marker,
  WHITE_MARKER: whiteMarker,
  WELCOME: welcome,
  PASSWORD_RECOVERY: passwordRecovery,
  RATE: rate,
  SHOP: shop,
  QR_CODE: qrCode,
  QRCODE_FINISH: qrCodeFinish,
  HEADER_IMAGE: scheduledPurchase,
  TRUCK: truck,

  TUTORIAL: {
    ...common.TUTORIAL,
    IDENTIFICATION_PATTERN: identification,
    EXPRESS_CASHIER_PATTERN: missingPicture,
    EXPRESS_CASHIER_TITLE: missingPicture,
    MY_DISCOUNT_PATTERN: missingPicture,
    MY_LIST_PATTERN: missingPicture,
    MY_LIST_TITLE: missingPicture,
    MY_PRIZES_PATTERN: missingPicture,
  },
  MY_LIST: { IMAGE: { SPECIALS_TO_YOU: missingPicture, PERSONAL_LISTS: missingPicture, RECIPIES: recipes } },
  RESEARCH: {
    INTRODUCTION_COVER: researchIntroductionCover,
    THANKS_COVER: researchThanksCover,
    UNAVAILABLE_COVER: researchUnavailableCover,
  },
  MEMBER_GET_MEMBER: { BG: missingPicture, BG_SMALL: missingPicture },
  ORDER_ERROR: { ORDER_CANCELED_ERROR: orderCanceled, QR_CODE_ERROR: qrCodeFailed },
};
