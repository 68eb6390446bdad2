// Names that are fixed for the system, though the app itself has no use for them. For looking a name up; code inside the app takes the file itself.
export {
  ACTION_FETCH_AVAIABLE_HOURS,
  ACTION_FETCH_AVAIABLE_HOURS_SUCCESS,
  fetchExpressCashierStatus,
  fetchExpressCashierStores,
  schedule,
  fetchExpressCashierStoresFailed,
  fetchExpressCashierMessageRate,
} from '@/features/stores/expressCashier/actions';
export { addAppProductPrefixToModals } from '@/core/navigation/addAppProductPrefix';
export {
  addProductByCodeSuccess,
  createBasketFinished,
  emptyFail,
  addProductByCodeFailed,
  cleanCart,
} from '@/features/scan/scanCart/actions';
export { jumpToMyPrizes, pushToWallet } from '@/core/navigation/myPrizesStack';
export { popToSearch } from '@/core/navigation/ecomStack';
export { pushToAdega, pushToCardDetail, pushToMyCards } from '@/core/navigation/fidelityStack';
export { pushToCashierSelectStore } from '@/core/navigation/expressCashierStack';
export { pushToLogin, replaceToHome } from '@/core/navigation/nurOpenBankingStack';
export { pushToSearchResults } from '@/core/navigation/scheduledPurchaseStack';
export { pushToTutorial } from '@/core/navigation/guidedPurchaseFidelityStack';
export { updateMenuCoffee } from '@/features/scan/scanMenuCoffee/actions';
export { cnpjMask, nicknameMask } from '@/utils/masks';
export { CREDIT_CARD_MASKED_NUMBERS } from '@/core/form/creditCard';
export {
  deepLinkExpressCashier,
  deepLinkMGM,
  deepLinkMyPrizes,
  deepLinkResearch,
  deepLinksFAQ,
  startDeepLink,
} from '@/core/links/actions';
export {
  FETCH_APP_SETTINGS,
  FETCH_APP_SETTINGS_FAILED,
  FETCH_APP_SETTINGS_SUCCESS,
  FETCH_APP_THEME,
  FETCH_APP_THEME_FAILED,
  FETCH_APP_THEME_SUCCESS,
  SET_APP_READY_TO_START,
  SET_CODE_PUSH_REQUIRE_UPDATE,
} from '@/core/app/actions';
export { FETCH_AVAILABLE_STORE_FAIL } from '@/features/stores/storeFinder/actions';
export { getEmptyCategory } from '@/features/promotions/personalOffers/categoryPromotions';
export { getExpireDate } from '@/core/http/expiry';
export { InsufficientCoinsWarning, OutOfStockWarning } from '@/features/rewards/prizeDetail/parts/warnings';
export { loginSerasaSuccess, setCpf } from '@/features/account/signIn/actions';
export { navigateToSignUpEditUser, setSapUser } from '@/features/account/signUp/actions';
export { parseEmoji } from '@/core/normalizeTextEmojis';
export { PromotionMapIn, RateMapIn, RateMapOut, ScheduleMapIn } from '@/core/models/fieldMaps';
export {
  requireNickame,
  validateAlphanumericFormat,
  validateDate,
  validateFullName,
  validateOver18YearsOld,
  validateRgIssueDateOverToday,
  validCellphone,
} from '@/core/form/validators';
export { resetPassword, updatePassword } from '@/features/account/passwords/resetPassword/actions';
export { scrollToIndex } from '@/features/promotions/personalOffers/categories/categoryLayout';
export { validateToken } from '@/features/account/customer/confirmationCode/actions';
export { ZOVDeliveryTypes } from '@/features/checkout/deliveryOptions/deliveryNames';
export { setAppReadyToStart } from '@/core/appSettings/actions';
export { resetForm } from '@/core/form/actions';
export { forcePositionUpdate, getLocationUf } from '@/core/location/actions';
export { checkIfFeatureIsAvailableFailed } from '@/core/toggles/featureToggleActions';
export { clearReducerData, setCpf as setReviewCpf } from '@/features/account/passwords/identificationReview/actions';
export { fetchProductByCategoryFailed } from '@/features/catalogue/search/actions';
export { setPayments, updatePaymentSettings } from '@/features/checkout/payment/actions';
export { stampsModalInvisible } from '@/features/checkout/stamps/actions';
export { fetchOffer } from '@/features/creditCard/offer/actions';
export { showQrcodeAlert, showCamera, hideCamera } from '@/features/stores/tillIdentification/actions';
export { closeFeedbackModal } from '@/features/stores/tillPreferences/actions';
