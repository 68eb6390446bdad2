import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';

import { subscribeToBackButton, updateBackSteps } from '@/platform/backButton/backButton';
import { countBackSteps } from '@/platform/backButton/countBackSteps';
import { focusNewScreen } from '@/platform/focus/keepFocus';

import { navigationRef } from '../services/navigation';

const nothing = () => {};

const countSteps = () => countBackSteps(navigationRef.isReady() ? navigationRef.getRootState() : undefined);

function goBackIfPossible() {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

interface OrbyContainerProps {
  readonly children: ReactNode;
  /** Called with the route name of each page that is shown. */
  readonly onRoute?: (name: string) => void;
}

/** Navigation container of the programme, independent of the host's navigation. */
export function OrbyContainer({ children, onRoute }: OrbyContainerProps) {
  const lastRoute = useRef('');
  useEffect(() => subscribeToBackButton(goBackIfPossible, countSteps), []);

  const trackRoute = () => {
    const previous = lastRoute.current;
    const route = navigationRef.getCurrentRoute();
    lastRoute.current = route?.key ?? '';
    if (lastRoute.current !== previous) {
      focusNewScreen();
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
