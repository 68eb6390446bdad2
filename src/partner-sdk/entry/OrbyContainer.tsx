import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';

import { followBackButton, recountBackSteps } from '@/platform/backButton/backButton';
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

/** The programme's own navigation, of which the host's knows nothing. */
export function OrbyContainer({ children }: { children: ReactNode }) {
  const lastRoute = useRef('');
  useEffect(() => followBackButton(goBackIfPossible, countSteps), []);

  const noteRoute = () => {
    const previous = lastRoute.current;
    lastRoute.current = navigationRef.getCurrentRoute()?.key ?? '';
    if (lastRoute.current !== previous) focusNewScreen();
    recountBackSteps();
  };

  return (
    <NavigationIndependentTree>
      <NavigationContainer
        ref={navigationRef}
        onReady={noteRoute}
        onStateChange={noteRoute}
        onUnhandledAction={nothing}
        documentTitle={{ enabled: false }}
      >
        {children}
      </NavigationContainer>
    </NavigationIndependentTree>
  );
}
