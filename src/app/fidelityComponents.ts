// Components of the loyalty area. For looking a name up; code inside the app takes the file itself.
export { ZOVFidelityIcon } from '@/theme/icons/font/ZOVFidelityIcon';
export { ZOVFidelityOfferLabel } from '@/features/guidedPurchase/components/ZOVFidelityOfferLabel';
export { ZOVHorizontalCardList } from '@/components/offers/ZOVHorizontalCardList';
export { ZOVListDetailMenu } from '@/components/popups/ZOVListDetailMenu';
export { ZOVNotificationOptin } from '@/features/account/fields/ZOVNotificationOptin';
export { ZOVOrby } from '@/components/offers/ZOVOrby';
export { ZOVPassword } from '@/features/account/fields/ZOVPassword';
export { ZOVRecipeCard } from '@/components/media/ZOVRecipeCard';
export { ZOVSectionDivider } from '@/components/layout/ZOVSectionDivider';
export { ZOVSectionHeader } from '@/components/layout/ZOVSectionHeader';
export { ZOVStarsRange } from '@/components/offers/ZOVStarsRange';
export { ZOVStorageLevel } from '@/components/offers/ZOVStorageLevel';
export { ZOVStoreListItem } from '@/features/store/locator/ZOVStoreListItem';
