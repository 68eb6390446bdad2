/*
 * Mounts the partner programme for a host app and ties the host's props to it for the length of
 * one visit. Data props and navigation callbacks go down through `HostContext`, analytics
 * callbacks are handed over by `Listeners`, and `renewToken` is placed on the shared
 * `hostSession`. Effects mark the start and end of the visit in module-wide state, so two entries
 * mounted at once would overwrite each other's.
 */
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { type HostCallbacks, useAnalytics } from '../analytics/AnalyticsProvider';
import { Statusbar } from '../components/Statusbar';
import { OrbyThemeDefault } from '../design-system/theme';
import { HostContext, type HostParams } from '../providers/ParamsProvider';
import { hostSession } from '../services/clients';
import { endVisit, isReadyRef } from '../services/navigation';
import { partnerStorage } from '../services/partnerStorage';
import { OrbyContainer } from './OrbyContainer';
import { OrbyProviders } from './OrbyProviders';
import { preloadNextPages } from './preloadPages';
import { Routes } from './Routes';

/**
 * Picked from `HostParams` so that the types stay in step. The member is left out because it
 * arrives as `memberNumber`.
 */
type HostProps = Pick<
  HostParams,
  | 'jwtToken'
  | 'partner'
  | 'environment'
  | 'userLatitude'
  | 'userLongitude'
  | 'initialRoute'
  | 'onGoBack'
  | 'onGoPartnerScreen'
  | 'onGoPartnerHome'
>;

/**
 * `OrbyEntry` collects these with its rest parameter, so a new callback reaches `Listeners` by
 * itself but needs a setter call there.
 */
interface Callbacks {
  readonly analyticsFunction?: HostCallbacks['analytics'];
  /** Receives the events that pages send with `analyticsRDEvent`. */
  readonly analyticsRDFunction?: HostCallbacks['interaction'];
  readonly setUserPropertyRDFunction?: HostCallbacks['userProperty'];
  readonly setLogPurchaseRDFunction?: HostCallbacks['purchase'];
}

export interface OrbyEntryProps extends Partial<HostProps>, Callbacks {
  /** CPF of the member. */
  readonly memberNumber: string;
  /** Renews the host's session after the programme's back-end has refused its token; resolves to the new one. */
  readonly renewToken?: (refusedToken: string) => Promise<string | undefined>;
}

/** The partner programme inside a host app. Each mount is one visit. */
export function OrbyEntry({
  jwtToken,
  partner,
  memberNumber: member,
  environment,
  userLatitude,
  userLongitude,
  initialRoute,
  onGoBack,
  onGoPartnerScreen,
  onGoPartnerHome,
  renewToken,
  ...callbacks
}: OrbyEntryProps) {
  // Keeps the same object while the props are unchanged, so a re-render of the host doesn't redraw
  // every reader of the context. A new field must be added to both the object and the
  // dependencies, or readers would keep an old value.
  const host = useMemo(
    () => ({
      jwtToken,
      partner,
      member,
      environment,
      userLatitude,
      userLongitude,
      initialRoute,
      onGoBack,
      onGoPartnerScreen,
      onGoPartnerHome,
    }),
    [
      jwtToken,
      partner,
      member,
      environment,
      userLatitude,
      userLongitude,
      initialRoute,
      onGoBack,
      onGoPartnerScreen,
      onGoPartnerHome,
    ],
  );

  // The empty dependency list ties this to mounting: a changed `memberNumber` alone neither ends
  // the visit nor starts a new one.
  useEffect(() => {
    isReadyRef.current = true;
    // An expired token is reported once per visit.
    partnerStorage.set('@embTokenExpired', 'false').catch(() => {});
    return () => {
      // Cleared before `endVisit`, so the programme no longer counts as ready while the visit is
      // wound up.
      isReadyRef.current = false;
      endVisit();
    };
  }, []);

  useEffect(() => {
    // `hostSession` outlives the component, so the cleanup removes the function and a later visit
    // can't call that of an earlier host. When the prop changes, React runs the cleanup first and
    // the new function stays.
    hostSession.renew = renewToken;
    return () => {
      hostSession.renew = undefined;
    };
  }, [renewToken]);

  // `Listeners` comes before the container because React runs the effects of earlier siblings
  // first: the callbacks are set before effects of pages mounted in the same pass.
  return (
    <View style={styles.programme}>
      <HostContext value={host}>
        <OrbyProviders>
          <Listeners {...callbacks} />
          <Statusbar />
          <OrbyContainer onRoute={preloadNextPages}>
            <Routes />
          </OrbyContainer>
        </OrbyProviders>
      </HostContext>
    </View>
  );
}

/** Passes the host's analytics callbacks to the programme. */
function Listeners({
  analyticsFunction,
  analyticsRDFunction,
  setUserPropertyRDFunction,
  setLogPurchaseRDFunction,
}: Callbacks) {
  // Needs `AnalyticsProvider` above it, which is why this is a component of its own inside
  // `OrbyProviders`.
  const analytics = useAnalytics();
  useEffect(() => {
    // A callback that the host leaves out is set to undefined, which replaces one set earlier.
    analytics.setAnalyticsFunction(analyticsFunction);
    analytics.setAnalyticsRDFunction(analyticsRDFunction);
    analytics.setUserPropertyRDFunction(setUserPropertyRDFunction);
    analytics.setLogPurchaseRDFunction(setLogPurchaseRDFunction);
  }, [analytics, analyticsFunction, analyticsRDFunction, setUserPropertyRDFunction, setLogPurchaseRDFunction]);
  return null;
}

const styles = StyleSheet.create({
  programme: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
});
