// Components of the stores. For looking a name up; code inside the app takes the file itself.
export { ZOVActionButton } from '@/components/buttons/ZOVActionButton';
export { ZOVAdegaCardProductSample } from '@/features/adega/components/ZOVAdegaCardProduct';
export {
  ZOVStoreHeaderSearch as ZOVAdegaHeaderSearch,
  ZOVStoreHeaderSearch,
} from '@/features/storeHome/components/header/ZOVStoreHeaderSearch';
export {
  ZOVStoreHeaderSearchIcon as ZOVAdegaHeaderSearchIcon,
  ZOVStoreHeaderSearchIcon,
} from '@/features/storeHome/components/header/ZOVStoreHeaderSearchIcon';
export { ZOVBanner } from '@/features/storeHome/components/banners/ZOVBanner';
export { ZOVBreadcrumbs } from '@/features/storeHome/components/header/ZOVBreadcrumbs';
export { ZOVCardOffersLabel } from '@/features/products/components/ZOVCardOffersLabel';
export { ZOVCardProduct } from '@/features/products/components/ZOVCardProduct';
export { ZOVCart } from '@/features/cart/sheet/ZOVCart';
export { ZOVCartBackdropConnected } from '@/features/cart/sheet/ZOVCartBackdropConnected';
export { ZOVCartCardProduct } from '@/features/cart/components/ZOVCartCardProduct';
export { ZOVCartFooter } from '@/features/cart/sheet/ZOVCartFooter';
export { ZOVCartOffersLabel } from '@/features/cart/components/ZOVCartOffersLabel';
export { ZOVCategoryCard } from '@/features/products/components/ZOVCategoryCard';
export { ZOVCounter } from '@/features/cart/components/ZOVCounter';
export { ZOVCounterWithButton } from '@/features/cart/components/ZOVCounterWithButton';
export { ZOVDeliveryCard } from '@/features/deliveryOptions/components/ZOVDeliveryCard';
export { ZOVDeliveryOnlyLabel } from '@/features/deliveryOptions/components/ZOVDeliveryOnlyLabel';
export { ZOVFastSelection } from '@/features/products/components/ZOVFastSelection';
export { ZOVFilterModal } from '@/features/products/components/ZOVFilterModal';
export { ZOVFilterTag } from '@/features/products/components/ZOVFilterTag';
export { ZOVGenericBanner } from '@/features/storeHome/components/banners/ZOVGenericBanner';
export { ZOVGroupedProductList } from '@/features/products/components/ZOVGroupedProductList';
export { ZOVHeaderRuvix } from '@/components/screen/ZOVHeaderRuvix';
export { ZOVList } from '@/components/lists/ZOVList';
export { ZOVListItem } from '@/components/lists/ZOVListItem';
export { ZOVOrchestrator } from '@/features/storeHome/components/ZOVOrchestrator';
export { ZOVOrderCard } from '@/features/myOrders/components/ZOVOrderCard';
export { ZOVOrderPricingSummaryCard } from '@/features/cart/sheet/ZOVOrderPricingSummaryCard';
export { ZOVOrderSummary } from '@/features/payment/components/ZOVOrderSummary';
export { ZOVProductList } from '@/features/products/components/ZOVProductList';
export { ZOVProductListEmpty } from '@/features/products/components/ZOVProductListEmpty';
export { ZOVQuotationOptionSection } from '@/features/cart/seller/ZOVQuotationOptionSection';
export { ZOVScheduleSelector } from '@/features/schedule/components/ZOVScheduleSelector';
export { ZOVSellerCard } from '@/features/cart/seller/ZOVSellerCard';
export { ZOVSellerInfoCard } from '@/features/orderConclusion/components/ZOVSellerInfoCard';
export { ZOVStampsModal } from '@/features/stamps/components/ZOVStampsModal';
export { ZOVStomp } from '@/features/cart/components/ZOVStomp';
export { ZOVStoreButtonFooter } from '@/components/buttons/ZOVStoreButtonFooter';
export { ZOVStoreCartHeader } from '@/features/cart/components/ZOVStoreCartHeader';
export { ZOVStoreDeliveryCard } from '@/features/deliveryOptions/components/ZOVStoreDeliveryCard';
export { ZOVStoreHeaderSubtitle } from '@/features/storeHome/components/header/ZOVStoreHeaderSubtitle';
export { ZOVStoreHeaderSubtitleDelivery } from '@/features/storeHome/components/header/ZOVStoreHeaderSubtitleDelivery';
export { ZOVStoreListItem } from '@/features/store/pickUp/ZOVStoreListItem';
export { ZOVSuggestions } from '@/features/search/components/ZOVSuggestions';
export { ZOVTrackOrderModal } from '@/features/scheduledPurchase/components/ZOVTrackOrderModal';
export { withCart } from '@/features/cart/sheet/withCart';
