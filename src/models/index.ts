// For looking a name up; code inside the app takes the model's own file.
export { AuthorizationModel } from '@/core/http/AuthorizationModel';

export {
  AnalyticsAdobeProducts,
  AnalyticsAppsflyerCartProducts,
  AnalyticsAppsflyerPurchase,
  AnalyticsFirebaseCartProducts,
} from './AnalyticsProducts';
export { Phone } from './Phone';
export { PromotionValuesModel } from './PromotionValuesModel';
export { Theme } from './Theme';
