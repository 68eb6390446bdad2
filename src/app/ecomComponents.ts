// Components of the stores. For looking a name up; code inside the app takes the file itself.
export { ZOVActionButton } from '@/components/buttons/ZOVActionButton';
export { ZOVAdegaCardProductSample } from '@/features/shops/wineStore/components/ZOVAdegaCardProduct';
export {
  ZOVStoreHeaderSearch as ZOVAdegaHeaderSearch,
  ZOVStoreHeaderSearch,
} from '@/components/shop/ZOVStoreHeaderSearch';
export {
  ZOVStoreHeaderSearchIcon as ZOVAdegaHeaderSearchIcon,
  ZOVStoreHeaderSearchIcon,
} from '@/components/shop/ZOVStoreHeaderSearchIcon';
export { ZOVBanner } from '@/features/shops/storeHome/components/banners/ZOVBanner';
export { ZOVBreadcrumbs } from '@/components/shop/ZOVBreadcrumbs';
export { ZOVCardOffersLabel } from '@/features/catalogue/products/card/ZOVCardOffersLabel';
export { ZOVCardProduct } from '@/features/catalogue/products/card/ZOVCardProduct';
export { ZOVCart } from '@/features/checkout/cart/sheet/ZOVCart';
export { ZOVCartBackdropConnected } from '@/features/checkout/cart/sheet/ZOVCartBackdropConnected';
export { ZOVCartBackdropEvents } from '@/features/checkout/cart/sheet/ZOVCartBackdropEvents';
export { ZOVCartCardProduct } from '@/features/checkout/cart/seller/ZOVCartCardProduct';
export { ZOVCartFooter } from '@/features/checkout/cart/sheet/ZOVCartFooter';
export { ZOVCartOffersLabel } from '@/features/checkout/cart/seller/ZOVCartOffersLabel';
export { ZOVCategoryCard } from '@/features/catalogue/categories/components/ZOVCategoryCard';
export { ZOVCounter } from '@/features/checkout/cart/counter/ZOVCounter';
export { ZOVCounterWithButton } from '@/features/checkout/cart/counter/ZOVCounterWithButton';
export { ZOVDeliveryCard } from '@/features/checkout/deliveryOptions/components/ZOVDeliveryCard';
export { ZOVDeliveryOnlyLabel } from '@/features/checkout/deliveryOptions/components/ZOVDeliveryOnlyLabel';
export { ZOVFastSelection } from '@/features/catalogue/products/card/ZOVFastSelection';
export { ZOVFilterModal } from '@/features/catalogue/products/filters/ZOVFilterModal';
export { ZOVFilterTag } from '@/features/catalogue/products/filters/ZOVFilterTag';
export { ZOVGenericBanner } from '@/features/shops/storeHome/components/banners/ZOVGenericBanner';
export { ZOVGroupedProductList } from '@/features/catalogue/products/list/ZOVGroupedProductList';
export { ZOVHeaderRuvix } from '@/components/screen/ZOVHeaderRuvix';
export { ZOVList } from '@/components/lists/ZOVList';
export { ZOVListItem } from '@/components/lists/ZOVListItem';
export { ZOVOrchestrator } from '@/features/shops/storeHome/components/ZOVOrchestrator';
export { ZOVOrderCard } from '@/features/orders/myOrders/components/ZOVOrderCard';
export { ZOVOrderPricingSummaryCard } from '@/features/checkout/cart/sheet/ZOVOrderPricingSummaryCard';
export { ZOVOrderSummary } from '@/features/checkout/payment/amounts/ZOVOrderSummary';
export { ZOVProductList } from '@/features/catalogue/products/list/ZOVProductList';
export { ZOVProductListEmpty } from '@/features/catalogue/products/list/ZOVProductListEmpty';
export { ZOVQuotationOptionSection } from '@/features/checkout/cart/seller/ZOVQuotationOptionSection';
export { ZOVScheduleSelector } from '@/features/checkout/schedule/components/ZOVScheduleSelector';
export { ZOVSellerCard } from '@/features/checkout/cart/seller/ZOVSellerCard';
export { ZOVSellerInfoCard } from '@/features/checkout/orderConclusion/components/ZOVSellerInfoCard';
export { ZOVStampsModal } from '@/features/checkout/stamps/components/ZOVStampsModal';
export { ZOVStomp } from '@/features/checkout/cart/live/ZOVStomp';
export { ZOVStoreButtonFooter } from '@/components/buttons/ZOVStoreButtonFooter';
export { ZOVStoreCartHeader } from '@/features/checkout/cart/sheet/ZOVStoreCartHeader';
export { ZOVStoreDeliveryCard } from '@/features/checkout/deliveryOptions/components/ZOVStoreDeliveryCard';
export { ZOVStoreHeaderFilter, ZOVStoreHeaderFilterIcon } from '@/components/shop/ZOVStoreHeaderFilter';
export { ZOVStoreHeaderSubtitle } from '@/components/shop/ZOVStoreHeaderSubtitle';
export { ZOVStoreHeaderSubtitleDelivery } from '@/features/checkout/deliveryOptions/components/ZOVStoreHeaderSubtitleDelivery';
export { ZOVStoreListItem } from '@/features/stores/storeFinder/pickUp/ZOVStoreListItem';
export { ZOVSuggestions } from '@/features/catalogue/search/components/ZOVSuggestions';
export { ZOVTrackOrderModal } from '@/features/shops/scheduledPurchase/components/ZOVTrackOrderModal';
export { withCart } from '@/features/checkout/cart/sheet/withCart';
