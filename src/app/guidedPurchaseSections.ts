// Sections of the personal offers' screen. For looking a name up; code inside the app takes the file itself.
export { FavoriteStoreHeader } from '@/features/promotions/discountsTab/components/FavoriteStoreHeader';
export { FavoriteStoreSectionConnected } from '@/features/promotions/discountsTab/components/FavoriteStoreSectionConnected';
export { HeaderTitleConnected } from '@/features/promotions/discountsTab/components/HeaderTitleConnected';
export { SearchButton } from '@/features/promotions/discountsTab/components/SearchButton';
export { SearchCoverSection } from '@/features/promotions/discountsTab/components/SearchCoverSection';
export { SearchedDiscountsSectionConnected } from '@/features/promotions/discountsTab/components/SearchedDiscountsSectionConnected';
export { SearchInputConnected } from '@/features/promotions/discountsTab/components/SearchInputConnected';
export { StorageLevelLegendSection } from '@/features/promotions/discountsTab/components/StorageLevelLegendSection';
