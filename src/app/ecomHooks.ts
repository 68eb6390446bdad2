// Hooks of the stores. For looking a name up; code inside the app takes the file itself.
export { useBackToShopNavigation } from '@/core/shop/useBackToShopNavigation';
export { useBannerPressCMS } from '@/features/shops/storeHome/components/banners/useBannerPressCMS';
export { useDeliveryCustomName } from '@/features/checkout/deliveryOptions/useDeliveryCustomName';
export { useDeliveryEstimateTextProps } from '@/features/checkout/cart/useDeliveryEstimateTextProps';
export { useDepartamentBestSellerButton } from '@/features/shops/department/useDepartamentBestSellerButton';
export { useDepartamentOfferButton } from '@/features/shops/department/useDepartamentOfferButton';
export { useDepartmentOrderButton } from '@/features/shops/department/useDepartmentOrderButton';
export { useDepartmentPalette } from '@/core/shop/useDepartmentPalette';
export { useFilteredUnauthenticatedLinks } from '@/features/account/signIn/useFilteredUnauthenticatedLinks';
export { useIsDriveThruDelivery } from '@/features/checkout/deliveryOptions/useIsDriveThruDelivery';
export { useProductFunctions, useProductQuantity } from '@/features/checkout/cart/counter/useProductFunctions';
export { useSellerInfo } from '@/features/checkout/cart/useSellerInfo';
export { useSellInfoFilter } from '@/core/shop/useSellInfoFilter';
export { useThrottlePlusMinusActions } from '@/features/checkout/cart/counter/useThrottlePlusMinusActions';
export { useVoucherInformation } from '@/features/checkout/payment/methods/useVoucherInformation';
