// The data models. For looking a name up; code inside the app takes the file itself.
export { Address } from './Address';
export {
  AnalyticsAdobeProducts,
  AnalyticsAppsflyerCartProducts,
  AnalyticsAppsflyerPurchase,
  AnalyticsFirebaseCartProducts,
} from './AnalyticsProducts';
export { AuthorizationModel } from '@/core/http/AuthorizationModel';
export { CheckoutPreferences } from './CheckoutPreferences';
export { CreateUser } from './CreateUser';
export { CreateUserAddress } from './CreateUserAddress';
export { EditUser } from './EditUser';
export { FavoriteStore } from './FavoriteStore';
export { HomeImageButtonModel } from './HomeImageButtonModel';
export { OptionModel } from './OptionModel';
export { PermissionResponse } from './PermissionResponse';
export { Phone } from './Phone';
export { PromotionValuesModel } from './PromotionValuesModel';
export { QuestionModel } from './QuestionModel';
export { SelectItemModel } from './SelectItemModel';
export { StoreDeliveryModel } from './StoreDeliveryModel';
export { Theme } from './Theme';
export { User } from './User';
export { UserLogin } from './UserLogin';
