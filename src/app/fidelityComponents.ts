// Components of the loyalty area by name. Code inside the app takes the component's own file.
export { ZOVFidelityIcon } from '@/theme/icons/font/ZOVFidelityIcon';
export { ZOVHorizontalCardList } from '@/components/points/ZOVHorizontalCardList';
export { ZOVListDetailMenu } from '@/components/menus/ZOVListDetailMenu';
export { ZOVNotificationOptin } from '@/features/account/components/ZOVNotificationOptin';
export { ZOVOrby } from '@/components/points/ZOVOrby';
export { ZOVPassword } from '@/features/account/components/ZOVPassword';
export { ZOVSectionDivider } from '@/components/layout/ZOVSectionDivider';
export { ZOVSectionHeader } from '@/components/layout/ZOVSectionHeader';
export { ZOVStarsRange } from '@/components/points/ZOVStarsRange';
