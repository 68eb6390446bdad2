// All shared functions, for looking a name up. Code inside the app imports the file itself.
import './listExtensions';

export { addThousandSeparator } from './addThousandSeparator';
export { addTo } from './addTo';
export { analyticsParameter, anayliticsParameterMapper } from './analyticsParameters';
export { attributeValue, getValidObjectKey, objectEquals, removeEmptyFields, selectFields } from './objects';
export { brandSelect, IS_KE, IS_RU } from '@/core/brand';
export { callOnce } from './callOnce';
export { checkIsDepartment } from './checkIsDepartment';
export { checkUpdateNecessity } from './checkUpdateNecessity';
export { colorStringToRGBStyle } from './colorStringToRGBStyle';
export { compose } from './compose';
export {
  containsIgnoreCase,
  formatSlug,
  normalizeHtmlText,
  plurify,
  removeEmojiFromText,
  textCapitalize,
  toKebabCase,
} from './texts';
export { copyToClipboard, pasteClipboard } from './clipboard';
export { CozivoOrdersUrlHelper } from './CozivoOrdersUrlHelper';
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
export {
  dateIsToday,
  dateIsTomorrow,
  formatDateString,
  formatDateWithComparative,
  getCurrentMonth,
  getCurrentTimeZoneDate,
} from './dates';
export { debounce } from './debounce';
export { decode, encode } from './base64';
export { DEFAULT_STORE_LOCATION } from './defaultStoreLocation';
export { delay } from './delay';
export { EcomCartHelper } from './EcomCartHelper';
export { EcomProductHelper } from './EcomProductHelper';
export { filterConfigDataByDate } from './filterConfigDataByDate';
export {
  findFirstDefaultDeliveryOption,
  getErpCode,
  isOrderDeliveryTypeDriveThru,
  normalizeScheduleOptions,
  whichDelivery,
} from './delivery';
export {
  findProductInList,
  formatCategories,
  getLastCardNumbers,
  getPriceRegionCode,
  getProductUnitTypeDescription,
  sellerFilter,
} from './products';
export { formatPdfUrl } from './formatPdfUrl';
export { formatSocialProviderName } from './formatSocialProviderName';
export { getAccessibleDate, getAccessibleText, getAccessibleWordsText } from './accessibleText';
export { getActiveScreenHeight, getActiveScreenHeightV2, isBigDevice, keyboardOffsetCalculator } from './screenHeight';
export { getDiscountType, promotionValuesFromEcomProduct, whichDiscount } from './productPromotion';
export { getPhonePrefixAndNumber, normalizePhone } from './phones';
export {
  getPromotionRibbonAccessibilityText,
  getPromotionRibbonType,
  getPromotionType,
  getPromotionValuesAccessibilityText,
  promotionValues,
} from './offerPromotion';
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
export { getText } from '@/core/getText';
export { handleAsyncValidation } from './handleAsyncValidation';
export { hasAccents, removeAccents } from './accents';
export { IS_ANDROID, IS_IOS, isSignInWithAppleEnabled } from './platform';
export { isCurrentPeriod } from './isCurrentPeriod';
export { isObject } from './isObject';
export { isURL } from './isURL';
export { mergeObjects, mergeObjectsByBrand } from './mergeObjects';
export { Money } from './Money';
export { months } from './months';
export { normalizeTextEmojis } from '@/core/normalizeTextEmojis';
export { offerName } from './offerName';
export { parseQRCodeDataToObj } from './parseQRCodeDataToObj';
export { queryStringToJSON } from './queryStringToJSON';
export { required } from './required';
export { setInitialFocusAccessibility } from './setInitialFocusAccessibility';
export { StampsHelper } from './StampsHelper';
export { statesList } from './statesList';
export { withEcom } from './withEcom';
export { withTheme } from './withTheme';
