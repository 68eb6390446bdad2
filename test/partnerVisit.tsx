/*
 * Mounts the partner programme's providers and a navigator around a hook that gathers their
 * values, so that a test can read them and move between pages without the app. `visitPartner`
 * first prepares the session and the storage, then renders and waits for the navigation. The
 * navigation refs belong to the module, not to the visit, so a test ends with `leave` before
 * another visit starts.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { ComponentType, ReactNode } from 'react';

import settings from '#settings';
import { useAnalytics } from '@/partner-sdk/analytics/AnalyticsProvider';
import { OrbyProviders } from '@/partner-sdk/entry/OrbyProviders';
import { useApiConfig } from '@/partner-sdk/providers/ApiConfigProvider';
import { useAuthOcc } from '@/partner-sdk/providers/AuthOccProvider';
import { useAuth } from '@/partner-sdk/providers/AuthProvider';
import { HostContext } from '@/partner-sdk/providers/ParamsProvider';
import { usePayment } from '@/partner-sdk/providers/PaymentProvider';
import { useUser } from '@/partner-sdk/providers/UserProvider';
import { endVisit, isReadyRef, navigationRef } from '@/partner-sdk/services/navigation';
import { partnerStorage } from '@/partner-sdk/services/partnerStorage';
import { createStackNavigator } from '@/platform/navigators/createStackNavigator';

import type { useSandbox } from './sandbox';

const ANA = '52998224725';
const { Navigator, Screen } = createStackNavigator();
const Blank = () => null;
/**
 * Registered on each visit, blank unless the test supplies them, so that navigating to them finds
 * a screen.
 */
const names = ['Home', 'Profile', 'ErrorStatus', 'Maintenance', 'Mfa'];

/**
 * Spreads all hooks into one object; where two return the same key, the later one wins.
 */
function useEverything() {
  return {
    ...useAnalytics(),
    ...useApiConfig(),
    ...useAuth(),
    ...useAuthOcc(),
    ...usePayment(),
    ...useUser(),
  };
}

/** Opens the partner programme for a customer. Its pages are blank except for those in `pages`. */
export async function visitPartner(
  sandbox: ReturnType<typeof useSandbox>,
  member = ANA,
  pages: Readonly<Partial<Record<string, ComponentType<any>>>> = {},
) {
  // Signs in at the sandbox directly, without the app's login. The member must be one of its
  // accounts.
  const { accounts } = sandbox.world;
  const jwtToken = `Bearer ${accounts.signIn(accounts.byCpf(member)!).access_token}`;
  const host = { jwtToken, member, partner: settings.BRAND.toUpperCase(), environment: settings.ENV_ORBY };

  await partnerStorage.set('@embTokenExpired', 'false');
  // Set before the first render, unless the test brings the `MeetOrby` page itself.
  if (!('MeetOrby' in pages)) await partnerStorage.set('@TOUR_EMBEDDED', 'true');
  isReadyRef.current = true;
  // The hook renders beside the navigator, within the providers but outside any screen. The Set
  // drops repeated names, so a page such as "Home" replaces the blank one instead of being
  // registered twice.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <HostContext value={host}>
      <OrbyProviders>
        {children}
        <NavigationIndependentTree>
          <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
            <Navigator>
              {[...new Set([...names, ...Object.keys(pages)])].map((name) => (
                <Screen key={name} name={name} component={pages[name] ?? Blank} />
              ))}
            </Navigator>
          </NavigationContainer>
        </NavigationIndependentTree>
      </OrbyProviders>
    </HostContext>
  );
  const { result, unmount } = renderHook(useEverything, { wrapper });
  // The ref is usable only once the container has mounted, so the visit isn't handed out earlier.
  await vi.waitFor(() => expect(navigationRef.isReady()).toBe(true));

  return {
    /** Current values of the programme's hooks. */
    get now() {
      // A getter, because each render replaces the values; read `now` again after a change instead
      // of keeping an old copy.
      return result.current;
    },
    route: () => navigationRef.getCurrentRoute(),
    // Unmounts first, so that no page is still mounted when the shared navigation state is reset.
    leave() {
      act(() => unmount());
      isReadyRef.current = false;
      endVisit();
    },
  };
}
