// Components of the loyalty area. For looking a name up; code inside the app takes the file itself.
export { ZOVFidelityIcon } from '@/theme/icons/font/ZOVFidelityIcon';
export { ZOVFidelityOfferLabel } from '@/features/promotions/personalOffers/card/ZOVFidelityOfferLabel';
export { ZOVHorizontalCardList } from '@/components/offers/ZOVHorizontalCardList';
export { ZOVListDetailMenu } from '@/components/popups/ZOVListDetailMenu';
export { ZOVNotificationOptin } from '@/features/account/forms/ZOVNotificationOptin';
export { ZOVNurCard } from '@/features/creditCard/offer/components/ZOVNurCard';
export { ZOVOrby } from '@/components/offers/ZOVOrby';
export { ZOVPassword } from '@/features/account/forms/ZOVPassword';
export { ZOVRecipeCard } from '@/components/media/ZOVRecipeCard';
export { ZOVSectionDivider } from '@/components/layout/ZOVSectionDivider';
export { ZOVSectionHeader } from '@/components/layout/ZOVSectionHeader';
export { ZOVStarsRange } from '@/components/offers/ZOVStarsRange';
export { ZOVStatement } from '@/components/lists/ZOVStatement';
export { ZOVStorageLevel } from '@/components/offers/ZOVStorageLevel';
export { ZOVStoreListItem } from '@/features/stores/storeFinder/locator/ZOVStoreListItem';
