import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useEffectEvent, useRef } from 'react';
import { BackHandler, Platform } from 'react-native';

import { subscribeToBackButton, updateBackSteps } from '@/platform/backButton/backButton';
import { countBackSteps } from '@/platform/backButton/countBackSteps';
import { focusNewScreen } from '@/platform/focus/keepFocus';
import { IsShownContext } from '@/platform/screen/IsShownContext';
import { updatePageTitle } from '@/platform/screen/pageTitle';

import { useParams } from '../providers/ParamsProvider';
import { navigationRef } from '../services/navigation';

const nothing = () => {};

const countSteps = () => countBackSteps(navigationRef.isReady() ? navigationRef.getRootState() : undefined);

function goBackIfPossible() {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/** Passes the back button on to the host while one of its screens covers the programme, such as an opened push message. */
function useBackButton() {
  const isShown = useContext(IsShownContext);
  const { onGoBack } = useParams();
  const goBackIfShown = useEffectEvent(() => isShown && goBackIfPossible());
  const goBackInHost = useEffectEvent(() => {
    if (!isShown) onGoBack();
    return !isShown;
  });

  useEffect(() => {
    if (Platform.OS === 'web') return subscribeToBackButton(() => goBackIfShown(), countSteps);
    // Subscribes after the programme's `NavigationContainer`, so it is called first.
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => goBackInHost());
    return () => subscription.remove();
  }, []);
}

interface OrbyContainerProps {
  readonly children: ReactNode;
  /** Called with the route name of each page that is shown. */
  readonly onRoute?: (name: string) => void;
}

/** Navigation container of the programme, independent of the host's navigation. */
export function OrbyContainer({ children, onRoute }: OrbyContainerProps) {
  const lastRoute = useRef('');
  useBackButton();

  const trackRoute = () => {
    const previous = lastRoute.current;
    const route = navigationRef.getCurrentRoute();
    lastRoute.current = route?.key ?? '';
    if (lastRoute.current !== previous) {
      focusNewScreen();
      updatePageTitle();
      if (route) onRoute?.(route.name);
    }
    updateBackSteps();
  };

  return (
    <NavigationIndependentTree>
      <NavigationContainer
        ref={navigationRef}
        onReady={trackRoute}
        onStateChange={trackRoute}
        onUnhandledAction={nothing}
        documentTitle={{ enabled: false }}
      >
        {children}
      </NavigationContainer>
    </NavigationIndependentTree>
  );
}
