// Components of the stores. For looking a name up; code inside the app takes the file itself.
export { ZOVActionButton } from '@/components/buttons/ZOVActionButton';
export { ZOVCardOffersLabel } from '@/features/products/components/ZOVCardOffersLabel';
export { ZOVCardProduct } from '@/features/products/components/ZOVCardProduct';
export { ZOVCategoryCard } from '@/features/products/components/ZOVCategoryCard';
export { ZOVCounter } from '@/features/cart/components/ZOVCounter';
export { ZOVDeliveryCard } from '@/features/deliveryOptions/components/ZOVDeliveryCard';
export { ZOVDeliveryOnlyLabel } from '@/features/deliveryOptions/components/ZOVDeliveryOnlyLabel';
export { ZOVFastSelection } from '@/features/products/components/ZOVFastSelection';
export { ZOVFilterModal } from '@/features/products/components/ZOVFilterModal';
export { ZOVFilterTag } from '@/features/products/components/ZOVFilterTag';
export { ZOVHeaderRuvix } from '@/components/screen/ZOVHeaderRuvix';
export { ZOVList } from '@/components/lists/ZOVList';
export { ZOVListItem } from '@/components/lists/ZOVListItem';
export { ZOVStoreButtonFooter } from '@/components/buttons/ZOVStoreButtonFooter';
export { ZOVStoreDeliveryCard } from '@/features/deliveryOptions/components/ZOVStoreDeliveryCard';
export { ZOVStoreHeaderSearchIcon } from '@/features/storeHome/components/ZOVStoreHeaderSearchIcon';
export { ZOVSuggestions } from '@/features/search/components/ZOVSuggestions';
