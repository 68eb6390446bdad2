// The loyalty area's screens.
export { AvailableStoreDetailScreenConnected, AvailableStoresScreenConnected } from '@/features/taxCoupon/screens';
export {
  DeleteUserDataScreen,
  DeleteUserDataValidationScreen,
  SignUpScreenConnected,
  ValidateCellphoneScreenConnected,
} from '@/features/account/screens';
export { FindStoreScreenConnected, StoreDetailScreenConnected } from '@/features/store/screens';
export { GuidedPurchaseFidelityScreenConnected } from '@/features/guidedPurchaseFidelity/screens';
export { HomeFidelityScreenConnected } from '@/features/homeModules/screens';
export { LatestNewsScreenConnected } from '@/features/banners/screens';
export { PromotionsScreenConnected, WineClubWebViewScreen } from '@/features/promotions/screens';
export { ProductDetailcreenConnected } from '@/features/productDetail/screens';
