// Hooks of the stores by name. Code inside the app takes the hook's own file.
export { useBackToShopNavigation } from '@/features/department/useBackToShopNavigation';
export { useDepartmentOrderButton } from '@/features/department/useDepartmentOrderButton';
export { useDepartmentPalette } from '@/features/department/useDepartmentPalette';
export { useSellInfoFilter } from '@/features/department/useSellInfoFilter';
