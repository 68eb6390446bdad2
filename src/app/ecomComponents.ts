// Components of the stores by name. Code inside the app takes the component's own file.
export { ZOVActionButton } from '@/components/buttons/ZOVActionButton';
export { ZOVHeaderRuvix } from '@/components/screen/ZOVHeaderRuvix';
export { ZOVList } from '@/components/lists/ZOVList';
export { ZOVListItem } from '@/components/lists/ZOVListItem';
export { ZOVStoreButtonFooter } from '@/components/buttons/ZOVStoreButtonFooter';
