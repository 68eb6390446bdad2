// All shared functions, for looking a name up. Code inside the app imports the file itself.
import '@/utils/listExtensions';

export { addThousandSeparator } from '@/utils/addThousandSeparator';
export { addTo } from '@/utils/addTo';
export { analyticsParameter, anayliticsParameterMapper } from '@/utils/analyticsParameters';
export { attributeValue, getValidObjectKey, objectEquals, removeEmptyFields, selectFields } from '@/utils/objects';
export { brandSelect, IS_KE, IS_RU } from '@/environments/brand';
export { callOnce } from '@/utils/callOnce';
export { checkIsDepartment } from '@/core/shop/checkIsDepartment';
export { checkUpdateNecessity } from '@/utils/checkUpdateNecessity';
export { colorStringToRGBStyle } from '@/theme/colorStringToRGBStyle';
export { compose } from '@/utils/compose';
export {
  containsIgnoreCase,
  formatSlug,
  normalizeHtmlText,
  plurify,
  removeEmojiFromText,
  textCapitalize,
  toKebabCase,
} from '@/utils/texts';
export { copyToClipboard, pasteClipboard } from '@/utils/clipboard';
export { CozivoOrdersUrlHelper } from '@/utils/CozivoOrdersUrlHelper';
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
} from '@/utils/patterns';
export {
  dateIsToday,
  dateIsTomorrow,
  formatDateString,
  formatDateWithComparative,
  getCurrentMonth,
  getCurrentTimeZoneDate,
} from '@/utils/dates';
export { debounce } from '@/utils/debounce';
export { decode, encode } from '@/utils/base64';
export { DEFAULT_STORE_LOCATION } from '@/utils/defaultStoreLocation';
export { delay } from '@/utils/delay';
export { EcomCartHelper } from '@/utils/EcomCartHelper';
export { EcomProductHelper } from '@/utils/EcomProductHelper';
export { filterConfigDataByDate } from '@/utils/filterConfigDataByDate';
export {
  findFirstDefaultDeliveryOption,
  getErpCode,
  isOrderDeliveryTypeDriveThru,
  normalizeScheduleOptions,
  whichDelivery,
} from '@/core/models/delivery';
export {
  findProductInList,
  formatCategories,
  getLastCardNumbers,
  getPriceRegionCode,
  getProductUnitTypeDescription,
  sellerFilter,
} from '@/core/models/products';
export { formatPdfUrl } from '@/utils/formatPdfUrl';
export { formatSocialProviderName } from '@/utils/formatSocialProviderName';
export { getAccessibleDate, getAccessibleText, getAccessibleWordsText } from '@/core/accessibility/accessibleText';
export {
  getActiveScreenHeight,
  getActiveScreenHeightV2,
  isBigDevice,
  keyboardOffsetCalculator,
} from '@/theme/screenHeight';
export { getDiscountType, promotionValuesFromEcomProduct, whichDiscount } from '@/core/models/productPromotion';
export { getPhonePrefixAndNumber, normalizePhone } from '@/core/models/phones';
export {
  getPromotionRibbonAccessibilityText,
  getPromotionRibbonType,
  getPromotionType,
  getPromotionValuesAccessibilityText,
  promotionValues,
} from '@/core/models/offerPromotion';
export {
  getStatusBarHeight,
  hideStatusBar,
  setAdegaStatusBarStyle,
  setBackgroundColor,
  setDefaultStatusBarStyle,
  setFidelityStatusBarStyle,
  setStoreStatusBarStyle,
  showStatusBar,
} from '@/theme/statusBar';
export { getStoreColor, getStoreTheme } from '@/core/shop/storeTheme';
export { getText } from '@/core/getText';
export { handleAsyncValidation } from '@/utils/handleAsyncValidation';
export { hasAccents, removeAccents } from '@/utils/accents';
export { IS_ANDROID, IS_IOS, isSignInWithAppleEnabled } from '@/utils/platform';
export { isCurrentPeriod } from '@/utils/isCurrentPeriod';
export { isObject } from '@/utils/isObject';
export { isURL } from '@/utils/isURL';
export { mergeObjects, mergeObjectsByBrand } from '@/utils/mergeObjects';
export { Money } from '@/utils/Money';
export { months } from '@/utils/months';
export { normalizeTextEmojis } from '@/core/normalizeTextEmojis';
export { offerName } from '@/core/models/offerName';
export { parseQRCodeDataToObj } from '@/utils/parseQRCodeDataToObj';
export { queryStringToJSON } from '@/utils/queryStringToJSON';
export { required } from '@/utils/required';
export { setInitialFocusAccessibility } from '@/core/accessibility/setInitialFocusAccessibility';
export { StampsHelper } from '@/utils/StampsHelper';
export { statesList } from '@/utils/statesList';
export { withEcom } from '@/core/shop/withEcom';
export { withTheme } from '@/theme/withTheme';
