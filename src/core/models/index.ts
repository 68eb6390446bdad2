// The data models. For looking a name up; code inside the app takes the file itself.
export { Address } from './Address';
export {
  AnalyticsAdobeProducts,
  AnalyticsAppsflyerCartProducts,
  AnalyticsAppsflyerPurchase,
  AnalyticsFirebaseCartProducts,
} from './AnalyticsProducts';
export { AuthorizationModel } from '@/core/http/AuthorizationModel';
export { Banner } from './Banner';
export { Basket } from './Basket';
export { BasketGroup } from './BasketGroup';
export { CartProduct } from './CartProduct';
export { CategorieFilterModal } from './CategorieFilterModal';
export { Category } from './Category';
export { CategoryProduct } from './CategoryProduct';
export { CheckoutPreferences } from './CheckoutPreferences';
export { ClientCoupon } from './ClientCoupon';
export { Coupon } from './Coupon';
export { CozivoOrdersCategory } from './CozivoOrdersCategory';
export { CreateUser } from './CreateUser';
export { CreateUserAddress } from './CreateUserAddress';
export { DiscountCategory } from './DiscountCategory';
export { EditUser } from './EditUser';
export { FavoriteStore } from './FavoriteStore';
export { Filter } from './Filter';
export { FinisherCoupon } from './FinisherCoupon';
export { HomeButtonEvent } from './HomeButtonEvent';
export { HomeImageButtonModel } from './HomeImageButtonModel';
export { MenuCoffeeProduct } from './MenuCoffeeProduct';
export { Message } from './Message';
export { MGMVoucher } from './MGMVoucher';
export { Notification } from './Notification';
export { Offer } from './Offer';
export { OptionModel } from './OptionModel';
export { OrderModel } from './OrderModel';
export { PermissionResponse } from './PermissionResponse';
export { Phone } from './Phone';
export { ProductCoupon } from './ProductCoupon';
export { ProductFilter } from './ProductFilter';
export { ProductFilterModal } from './ProductFilterModal';
export { ProductSearch } from './ProductSearch';
export { ProductSuggestion } from './ProductSuggestion';
export { Promotion } from './Promotion';
export { PromotionValuesModel } from './PromotionValuesModel';
export { QuestionModel } from './QuestionModel';
export { RateCashier } from './RateCashier';
export { ScanAndGoProduct } from './ScanAndGoProduct';
export { ScanAndGoStore } from './ScanAndGoStore';
export { ScanGoOrderDetailModel } from './ScanGoOrderDetailModel';
export { ScanGoOrderListModel } from './ScanGoOrderListModel';
export { Schedule, ScheduleRequest } from './Schedule';
export { ScheduleModel } from './ScheduleModel';
export { SelectItemModel } from './SelectItemModel';
export { Stamps } from './Stamps';
export { Store } from './Store';
export { StoreCoupon } from './StoreCoupon';
export { StoreDeliveryModel } from './StoreDeliveryModel';
export { SubCategory } from './SubCategory';
export { Theme } from './Theme';
export { User } from './User';
export { UserLogin } from './UserLogin';
export { WalletPrizeList } from './WalletPrizeList';
