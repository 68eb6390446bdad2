// Every shared hook by its name. Code inside the app takes the hook's own file.
export { useIsOlderDeviceVersion } from '@/components/hooks/useIsOlderDeviceVersion';
export { useLocalFeatureToggle } from '@/components/hooks/useLocalFeatureToggle';
export { usePreventNavigation } from '@/components/hooks/usePreventNavigation';
export { useResizeImageHeight } from '@/components/hooks/useResizeImageHeight';
export { useStorageInfoForWebview } from '@/components/hooks/useStorageInfoForWebview';
export { useTutorial } from '@/components/hooks/useTutorial';
export { useTypedSelector } from '@/components/hooks/useTypedSelector';
