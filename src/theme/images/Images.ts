/*
 * Defines the shape that a brand's image table must have, and the placeholder for images that
 * don't exist. Images starts from the type of the common table, removes the groups that brands
 * extend, then adds the brand's single pictures and its fuller groups. A brand that leaves out a
 * key therefore fails to compile, while one without the picture says so with missingPicture. The
 * common table is imported for its type only: common.ts loads missingPicture from here at run
 * time, so a value import would make the two modules load each other.
 */
import type { ImageRequireSource } from 'react-native';

import type { common } from './common';

/** Source for an image component. Undefined if the image doesn't exist: then none is shown. */
export type Picture = ImageRequireSource | undefined;

/**
 * The assertion keeps the type as wide as Picture. With plain undefined, the entries of the common
 * table that use it would be typed as never having an image, and code reading them could not be
 * written for both cases.
 */
export const missingPicture = undefined as Picture;

/**
 * Requires each name as a key but lets its value be undefined, so a forgotten name is a compile
 * error and an absent image is not.
 */
type Group<Name extends string> = Readonly<Record<Name, Picture>>;

/**
 * Top-level keys that a brand has to supply itself. Adding a name here stops a brand's table from
 * compiling until it has an entry for it, which may be missingPicture.
 */
type BrandPicture =
  | 'LOGO_HEADER'
  | 'INVERTED_LOGO_HEADER'
  | 'LOGO_LOGIN'
  | 'STORE_LIST_ICON'
  | 'STORE_SIGN'
  | 'BRAND_STORE'
  | 'MY_DISCOUNT_TITLE'
  | 'MY_DISCOUNT_TITLE_TUTORIAL'
  | 'MY_DISCOUNT_LIST_TITLE'
  | 'MY_DISCOUNT_TITLE_ECOM'
  | 'MY_PRIZES_TITLE'
  | 'MY_PRIZES_TITLE_TUTORIAL'
  | 'NUR_CARD'
  | 'NUR_CARD_GOLD'
  | 'NUR_CARD_INTERNATIONAL'
  | 'NUR_CARD_NO_VARIANT'
  | 'NUR_CARD_LOGIN'
  | 'NUR_PRE_APPROVED_BANNER'
  | 'NUR_APPROVED_BANNER'
  | 'OPEN_BANKING_PRE_LOGIN_BANNER'
  | 'ZOOM_GESTURE'
  | 'SONORIX_LOGO'
  | 'PRIZE_REDEEM_BACKGROUND'
  | 'ACTIVE_CLOCK'
  | 'LOAD_FAILED'
  | 'ORDER_FINISH'
  | 'APP_UNDER_MAINTENANCE'
  | 'NO_CONNECTION'
  | 'CHECK'
  | 'FEATURED_PRIZE'
  | 'GUIDED_PURCHASE_ECOM_HOME_BANNER'
  | 'HOURGLASS'
  | 'INAPP_REVIEW'
  | 'INFO'
  | 'LOCALIZATION'
  | 'MARKER'
  | 'WHITE_MARKER'
  | 'WELCOME'
  | 'PASSWORD_RECOVERY'
  | 'RATE'
  | 'SHOP'
  | 'QR_CODE'
  | 'QRCODE_FINISH'
  | 'HEADER_IMAGE'
  | 'TRUCK';

/**
 * Groups whose contents depend on the brand. Images drops these keys from the common type before
 * adding them back, so TUTORIAL here has to repeat the common part: its four icons plus the seven
 * names below make eleven required keys.
 */
interface BrandGroups {
  TUTORIAL: typeof common.TUTORIAL &
    Group<
      | 'IDENTIFICATION_PATTERN'
      | 'EXPRESS_CASHIER_PATTERN'
      | 'EXPRESS_CASHIER_TITLE'
      | 'MY_DISCOUNT_PATTERN'
      | 'MY_LIST_PATTERN'
      | 'MY_LIST_TITLE'
      | 'MY_PRIZES_PATTERN'
    >;
  /**
   * Nested one level deeper than the other groups, so a picture is read as MY_LIST.IMAGE.RECIPIES,
   * with the key spelled as it is here.
   */
  MY_LIST: { IMAGE: Group<'SPECIALS_TO_YOU' | 'PERSONAL_LISTS' | 'RECIPIES'> };
  RESEARCH: Group<'INTRODUCTION_COVER' | 'THANKS_COVER' | 'UNAVAILABLE_COVER'>;
  MEMBER_GET_MEMBER: Group<'BG' | 'BG_SMALL'>;
  ORDER_ERROR: Group<'ORDER_CANCELED_ERROR' | 'QR_CODE_ERROR'>;
}

/** Images bundled with the app. */
export type Images = Readonly<Omit<typeof common, keyof BrandGroups> & Record<BrandPicture, Picture> & BrandGroups>;
