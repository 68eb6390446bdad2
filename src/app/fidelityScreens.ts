// The loyalty area's screens. For looking a name up; code inside the app takes the file itself.
export { WebViewScreen as AdegaWebViewScreen, WebViewScreen as StoreWebViewScreen } from '@/components/screen/screens';
export {
  AvailableStoreDetailScreenConnected,
  AvailableStoresScreenConnected,
  TaxCouponActionsScreenConnected,
  TaxCouponDetailScreenConnected,
  TaxCouponListScreenConnected,
} from '@/features/stores/receipts/screens';
export {
  CashbackInfoScreenConnected,
  CashbackStatementScreen,
  WalletScreenConnected,
} from '@/features/rewards/wallet/screens';
export {
  DeleteUserDataScreen,
  DeleteUserDataValidationScreen,
  SignUpScreenConnected,
  ValidateCellphoneScreenConnected,
} from '@/features/account/screens';
export {
  ExpressCashierSelectStoreScreenConnected,
  ExpressCashierSelectTimeScreenConnected,
  ExpressCashierServiceCompletedScreenConnected,
  ExpressCashierServiceRateScreenConnected,
  ExpressCashierStoresListScreenConnected,
  ExpressCashierTimeWaitingScreenConnected,
  ExpressCashierYourTurnScreenConnected,
} from '@/features/stores/expressCashier/screens';
export { FAQScreenConnected } from '@/features/support/faq/screens';
export { FindStoreScreenConnected, StoreDetailScreenConnected } from '@/features/stores/storeFinder/screens';
export { GuidedPurchaseFidelityScreenConnected } from '@/features/promotions/discountsTab/screens';
export { HomeFidelityScreenConnected } from '@/features/home/homeModules/screens';
export { LatestNewsScreenConnected } from '@/features/promotions/banners/screens';
export { MyPrizesScreenConnected, PrizeRegulationWebViewScreen } from '@/features/rewards/prize/screens';
export { NURPreApprovedScreen, NURWebViewScreen } from '@/features/creditCard/screens';
export { OrbyScreen } from '@/features/rewards/partnerProgramme/screens';
export { ProductDetailcreenConnected } from '@/features/catalogue/productDetail/screens';
export { PromotionsScreenConnected, WineClubWebViewScreen } from '@/features/promotions/leaflets/screens';
export { ResearchScreenConnected } from '@/features/support/research/screens';
export { WalletPrizeDetailScreenConnected } from '@/features/rewards/prizeDetail/screens';
