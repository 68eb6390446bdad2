/*
 * Starts the app in two gated stages inside one safe area provider and one Redux store. Loading
 * the module silences the log box, calls watchAppState and begins the restore without waiting for
 * it. App renders nothing inside its providers until useRestoredStore returns true, then mounts
 * the watchers and listeners together with ThemeReadyGate. That gate holds back only the
 * navigation and popups until the styles are built, so its siblings already run while it is still
 * empty.
 */
import { hideAsync } from 'expo-splash-screen';
import { useEffect, useSyncExternalStore } from 'react';
import { Dimensions, LogBox } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { gentleFeedback, PressFeedback } from '@/components/buttons/PressFeedback';
import { ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { ZOVToastr } from '@/components/popups/ZOVToastr';
import { ZOVUrbanAirship } from '@/features/support/notification/ZOVUrbanAirship';
import { DoubleTapGuard } from '@/platform/modal/DoubleTapGuard';
import { areStylesBuilt, onStylesBuilt } from '@/theme/createStyles';
import '@/utils/listExtensions';

import { RootContainer } from './navigation/RootContainer';
import { AccessibilityWatcher } from './start/AccessibilityWatcher';
import { AppStartupEffects } from './start/AppStartupEffects';
import { CustomerWatcher } from './start/CustomerWatcher';
import { DeepLinkListener } from './start/DeepLinkListener';
import { restoreStore, useRestoredStore } from './start/useRestoredStore';
import { watchAppState } from './start/watchAppState';
import { ZOVAppLockedModal } from './start/ZOVAppLockedModal';
import { ZOVAppsFlyer } from './start/ZOVAppsFlyer';
import { ZOVCodePushConnected } from './start/ZOVCodePush';
import { appStore } from './store/appStore';

LogBox.ignoreAllLogs();
watchAppState();
void restoreStore();

// In a browser the safe area is only known after the first render, and is mostly zero.
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** Renders the screens once the theme is built. */
function ThemeReadyGate() {
  // React reads areStylesBuilt again after subscribing, so a build that finishes between render
  // and subscription is still noticed.
  const isReady = useSyncExternalStore(onStylesBuilt, areStylesBuilt);
  // Runs after the commit that contains the screens, so hideAsync isn't called while this
  // component still returns null.
  useEffect(() => {
    if (isReady) void hideAsync();
  }, [isReady]);
  if (!isReady) return null;
  return (
    <PressFeedback value={gentleFeedback}>
      <RootContainer />
      <DoubleTapGuard />
      <ZOVGlobalAlert />
      <ZOVToastr />
      <ZOVAppLockedModal />
    </PressFeedback>
  );
}

export function App() {
  // While this is false, no component below mounts or runs an effect against a store that is not
  // yet restored.
  const isRestored = useRestoredStore();
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={appStore}>
        {isRestored ? (
          <>
            <AppStartupEffects />
            <CustomerWatcher />
            <AccessibilityWatcher />
            <ThemeReadyGate />
            <DeepLinkListener />
            <ZOVAppsFlyer />
            <ZOVUrbanAirship />
            <ZOVCodePushConnected />
          </>
        ) : null}
      </Provider>
    </SafeAreaProvider>
  );
}
