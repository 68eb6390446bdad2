// Sections of the personal offers' screen. For looking a name up; code inside the app takes the file itself.
export { FavoriteStoreHeader } from '@/features/guidedPurchaseFidelity/components/FavoriteStoreHeader';
export { FavoriteStoreSectionConnected } from '@/features/guidedPurchaseFidelity/components/FavoriteStoreSectionConnected';
export { HeaderTitleConnected } from '@/features/guidedPurchaseFidelity/components/HeaderTitleConnected';
export { SearchButton } from '@/features/guidedPurchaseFidelity/components/SearchButton';
export { SearchCoverSection } from '@/features/guidedPurchaseFidelity/components/SearchCoverSection';
export { SearchedDiscountsSectionConnected } from '@/features/guidedPurchaseFidelity/components/SearchedDiscountsSectionConnected';
export { SearchInputConnected } from '@/features/guidedPurchaseFidelity/components/SearchInputConnected';
export { StorageLevelLegendSection } from '@/features/guidedPurchaseFidelity/components/StorageLevelLegendSection';
