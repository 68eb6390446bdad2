// The shared hooks. For looking a name up; code inside the app takes the file itself.
export { useAccessibleReader } from '@/components/hooks/useAccessibleReader';
export { useBannerImpression } from '@/components/hooks/useBannerImpression';
export { useBannerPress } from '@/features/promotions/banners/useBannerPress';
export { useCookiesForWebview } from '@/components/hooks/useCookiesForWebview';
export { useDebounce } from '@/components/hooks/useDebounce';
export { useDepartmentBannerPress } from '@/features/shops/department/useDepartmentBannerPress';
export { useInterval } from '@/components/hooks/useInterval';
export { useIsOlderDeviceVersion } from '@/components/hooks/useIsOlderDeviceVersion';
export { useLocalFeatureToggle } from '@/components/hooks/useLocalFeatureToggle';
export { useLocation } from '@/core/location/useLocation';
export { usePreventNavigation } from '@/components/hooks/usePreventNavigation';
export { usePrevious } from '@/components/hooks/usePrevious';
export { useResizeImageHeight } from '@/components/hooks/useResizeImageHeight';
export { useStorageInfoForWebview } from '@/features/account/customer/useStorageInfoForWebview';
export { useTutorial } from '@/components/hooks/useTutorial';
export { useTypedSelector } from '@/components/hooks/useTypedSelector';
