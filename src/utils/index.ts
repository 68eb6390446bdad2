// For looking a name up and for use from outside; code inside the app takes the function's own file.
import './listExtensions';

export { brandSelect, IS_KE, IS_RU } from '@/core/brand';
export { getText } from '@/core/getText';
export { normalizeTextEmojis } from '@/core/normalizeTextEmojis';

export { getAccessibleDate, getAccessibleText, getAccessibleWordsText } from './accessibleText';
export { hasAccents, removeAccents } from './accents';
export { addThousandSeparator } from './addThousandSeparator';
export { addTo } from './addTo';
export { analyticsParameter, anayliticsParameterMapper } from './analyticsParameters';
export { decode, encode } from './base64';
export { callOnce } from './callOnce';
export { checkIsDepartment } from './checkIsDepartment';
export { checkUpdateNecessity } from './checkUpdateNecessity';
export { copyToClipboard, pasteClipboard } from './clipboard';
export { colorStringToRGBStyle } from './colorStringToRGBStyle';
export { compose } from './compose';
export { CozivoOrdersUrlHelper } from './CozivoOrdersUrlHelper';
export {
  dateIsToday,
  dateIsTomorrow,
  formatDateString,
  formatDateWithComparative,
  getCurrentMonth,
  getCurrentTimeZoneDate,
} from './dates';
export { debounce } from './debounce';
export { DEFAULT_STORE_LOCATION } from './defaultStoreLocation';
export { delay } from './delay';
export {
  findFirstDefaultDeliveryOption,
  getErpCode,
  isOrderDeliveryTypeDriveThru,
  normalizeScheduleOptions,
  whichDelivery,
} from './delivery';
export { EcomProductHelper } from './EcomProductHelper';
export { filterConfigDataByDate } from './filterConfigDataByDate';
export { formatPdfUrl } from './formatPdfUrl';
export { formatSocialProviderName } from './formatSocialProviderName';
export { handleAsyncValidation } from './handleAsyncValidation';
export { isCurrentPeriod } from './isCurrentPeriod';
export { isObject } from './isObject';
export { isURL } from './isURL';
export { mergeObjects, mergeObjectsByBrand } from './mergeObjects';
export { Money } from './Money';
export { months } from './months';
export { attributeValue, getValidObjectKey, objectEquals, removeEmptyFields, selectFields } from './objects';
export { offerName } from './offerName';
export {
  getPromotionRibbonAccessibilityText,
  getPromotionRibbonType,
  getPromotionType,
  getPromotionValuesAccessibilityText,
  promotionValues,
} from './offerPromotion';
export { parseQRCodeDataToObj } from './parseQRCodeDataToObj';
export {
  creditCardLastDigitsExtractorRegex,
  hasAtLeastEightCharactersRegex,
  hasAtLeastOneSpecialCharacterRegex,
  hasHTMLTagsRegex,
  hasLettersAndNumbersRegex,
  hasUppercaseAndLowercaseLettersRegex,
  nameRegexWithAccents,
  notNumericRegex,
  onlyNumbersRegex,
  replaceDoubleSpacesForSingleSpace,
  stripTagFromTextRegex,
} from './patterns';
export { getPhonePrefixAndNumber, normalizePhone } from './phones';
export { IS_ANDROID, IS_IOS, isSignInWithAppleEnabled } from './platform';
export { getDiscountType, promotionValuesFromEcomProduct, whichDiscount } from './productPromotion';
export {
  findProductInList,
  formatCategories,
  getLastCardNumbers,
  getPriceRegionCode,
  getProductUnitTypeDescription,
  sellerFilter,
} from './products';
export { queryStringToJSON } from './queryStringToJSON';
export { required } from './required';
export { getActiveScreenHeight, getActiveScreenHeightV2, isBigDevice, keyboardOffsetCalculator } from './screenHeight';
export { setInitialFocusAccessibility } from './setInitialFocusAccessibility';
export { StampsHelper } from './StampsHelper';
export { statesList } from './statesList';
export {
  getStatusBarHeight,
  hideStatusBar,
  setAdegaStatusBarStyle,
  setBackgroundColor,
  setDefaultStatusBarStyle,
  setFidelityStatusBarStyle,
  setStoreStatusBarStyle,
  showStatusBar,
} from './statusBar';
export { getStoreColor, getStoreTheme } from './storeTheme';
export {
  containsIgnoreCase,
  formatSlug,
  normalizeHtmlText,
  plurify,
  removeEmojiFromText,
  textCapitalize,
  toKebabCase,
} from './texts';
export { withEcom } from './withEcom';
export { withTheme } from './withTheme';
