// Hooks of the stores. For looking a name up; code inside the app takes the file itself.
export { useBackToShopNavigation } from '@/features/department/useBackToShopNavigation';
export { useBannerPressCMS } from '@/features/storeHome/components/banners/useBannerPressCMS';
export { useDeliveryCustomName } from '@/features/deliveryOptions/useDeliveryCustomName';
export { useDeliveryEstimateTextProps } from '@/features/cart/useDeliveryEstimateTextProps';
export { useDepartamentBestSellerButton } from '@/features/department/useDepartamentBestSellerButton';
export { useDepartamentOfferButton } from '@/features/department/useDepartamentOfferButton';
export { useDepartmentOrderButton } from '@/features/department/useDepartmentOrderButton';
export { useDepartmentPalette } from '@/features/department/useDepartmentPalette';
export { useFilteredUnauthenticatedLinks } from '@/features/account/signIn/useFilteredUnauthenticatedLinks';
export { useIsDriveThruDelivery } from '@/features/deliveryOptions/useIsDriveThruDelivery';
export { useProductFunctions, useProductQuantity } from '@/features/cart/useProductFunctions';
export { useSellerInfo } from '@/features/department/useSellerInfo';
export { useSellInfoFilter } from '@/features/department/useSellInfoFilter';
export { useThrottlePlusMinusActions } from '@/features/cart/useThrottlePlusMinusActions';
export { useVoucherInformation } from '@/features/payment/useVoucherInformation';
