/*
 * Assembles the standalone app: it builds the host parameters that a surrounding app would
 * otherwise supply, puts them in HostContext and nests the providers, the container and the routes
 * inside. StartEffects sits beneath the providers and restores the session, loads the member's
 * record and listens for links. Each route that the container reports goes to handleRoute, which
 * tags crash reports and preloads likely next pages.
 */
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import settings from '#settings';

import { Statusbar } from '../../components/Statusbar';
import { partnerInitials } from '../../config/environments';
import { OrbyThemeDefault } from '../../design-system/theme';
import { HostContext, type HostParams } from '../../providers/ParamsProvider';
import { endVisit, isReadyRef, resetTo } from '../../services/navigation';
import { OrbyContainer } from '../OrbyContainer';
import { OrbyProviders } from '../OrbyProviders';
import { preloadNextPages } from '../preloadPages';
import { StandaloneRoutes } from './StandaloneRoutes';
import { startServices, tagScreen } from './startServices';
import { useDeepLinks } from './useDeepLinks';
import { useMemberRecord } from './useMemberRecord';
import { useSessionAtStart } from './useSessionAtStart';

type PlatformObjects = Pick<
  HostParams,
  | 'analytics'
  | 'Geolocation'
  | 'Rate'
  | 'AndroidMarket'
  | 'remoteConfig'
  | 'PushIOManager'
  | 'AdjustConfig'
  | 'AdjustEvent'
  | 'Adjust'
  | 'RNUxcam'
  | 'FBSettings'
  | 'RNPermissionRequest'
  | 'PERMISSIONS'
  | 'Recaptcha'
>;

// There is no host to return to.
const goHome = () => resetTo('Home');

/**
 * Defined outside the component, so the container gets the same function on every render.
 */
const handleRoute = (name: string) => {
  tagScreen(name);
  preloadNextPages(name);
};

/**
 * The partner programme as a standalone app. `objects` are the phone's native modules. Needs `DIST` to be "app" at
 * start-up.
 */
export function OrbyEntry({ objects }: { readonly objects: Partial<PlatformObjects> }) {
  // The objects are spread first, so the four fields set here win over fields of the same name.
  // The memo keeps the context value stable until objects changes.
  const host = useMemo(
    () => ({ ...objects, partner: partnerInitials.ORBY, environment: settings.ENV_ORBY, onGoBack: goHome }),
    [objects],
  );
  // Runs again for each new objects value, so the caller should pass the same object between
  // renders.
  useEffect(() => {
    startServices(objects);
  }, [objects]);
  // Navigation counts as ready while this component is mounted. On unmount the mark is withdrawn
  // before endVisit runs.
  useEffect(() => {
    isReadyRef.current = true;
    return () => {
      isReadyRef.current = false;
      endVisit();
    };
  }, []);

  return (
    <View role="main" style={styles.programme}>
      <HostContext value={host}>
        <OrbyProviders>
          <StartEffects />
          <Statusbar />
          <OrbyContainer onRoute={handleRoute}>
            <StandaloneRoutes />
          </OrbyContainer>
        </OrbyProviders>
      </HostContext>
    </View>
  );
}

/**
 * Its hooks read contexts that OrbyEntry itself renders, so they can't be called there. A
 * component of its own below OrbyProviders can reach them.
 */
function StartEffects() {
  useSessionAtStart();
  useMemberRecord();
  useDeepLinks();
  return null;
}

const styles = StyleSheet.create({
  programme: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
});
