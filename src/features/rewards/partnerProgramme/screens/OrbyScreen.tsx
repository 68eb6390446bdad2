/*
 * Hosts the partner programme and supplies it with the session, the customer, the location and the
 * app's callbacks. The token decides what is drawn: undefined shows the opening page, empty leaves
 * the screen, and any other value starts the programme. When a request is refused, the programme
 * can ask for a new token through `renewSessionToken`, while renewals made elsewhere in the app
 * arrive as a changed `jwtToken`.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import settings from '#settings';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { getCurrentLocation } from '@/core/location/actions';
import { goBack } from '@/core/navigation/navigate';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { BRAND } from '@/environments/brand';
import { selectUser } from '@/features/account/customer/selectors';
import { Opening, OrbyEntry } from '@/partner-sdk';
import { IsShownContext } from '@/platform/screen/IsShownContext';

import { reportEvent } from '../reportEvent';
import { renewSessionToken, useSessionToken } from '../useSessionToken';

interface OrbyParams {
  /** Route of the programme that active members see first. */
  readonly initialRoute: string;
}

/** The partner programme, embedded as an app of its own. */
export const OrbyScreen = withBaseScreen<OrbyParams>(
  function OrbyScreen({ route }: ScreenProps<OrbyParams>) {
    // Stays a string even when no customer is loaded.
    const cpf = useAppSelector((state) => selectUser(state)?.cpf ?? '');
    const { latitude, longitude } = useAppSelector(({ location }) => location);
    const dispatch = useAppDispatch();
    const token = useSessionToken();
    const isFocused = useIsFocused();

    // The programme doesn't wait for the location: the coordinates come from the state and reach
    // it as new props when they change.
    useEffect(() => {
      dispatch(getCurrentLocation());
    }, [dispatch]);
    useEffect(() => {
      // Navigation is a side effect and can't happen during rendering, so it waits for this
      // effect.
      if (token === '') goBack();
    }, [token]);

    // Undefined while an expired token is renewed.
    if (token === undefined) return <Opening onGoBack={goBack} />;
    // Signed out: draws nothing until the effect above has left the screen.
    if (!token) return null;
    // Another screen on top takes the focus but leaves this one mounted, so the programme needs
    // this value to hide its sheets.
    return (
      <IsShownContext value={isFocused}>
        <OrbyEntry
          jwtToken={token}
          partner={BRAND.toUpperCase()}
          memberNumber={cpf}
          environment={settings.ENV_ORBY}
          userLatitude={latitude}
          userLongitude={longitude}
          initialRoute={route.params?.initialRoute}
          onGoBack={goBack}
          renewToken={renewSessionToken}
          analyticsFunction={reportEvent}
        />
      </IsShownContext>
    );
  },
  {
    shouldRenderAbsoluteNoLocationStripe: false,
    topBar: { visible: false },
    layout: {
      backgroundColor: '#FFFFFF',
      // The partner programme colours the system bars itself.
      forceSafeAreaViewInset: { top: 'never', bottom: 'never' },
      hasTabBar: false,
      statusBar: { barStyle: 'dark-content', color: 'transparent' },
    },
  },
);
