import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingSticks } from '../components/LoadingSticks';
import { OrbyThemeDefault } from '../design-system/theme';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { useAuth } from '../providers/AuthProvider';
import { resetTo } from '../services/navigation';
import { partnerStorage, tourKey } from '../services/partnerStorage';
import { removeSession } from '../services/session';
import { signIn } from './signIn';

/** Signs the member in through the identity server's page in the system browser. Cancelling continues as a visitor. */
export function LoginPage() {
  const { isLogged, accessControl, login, loginSignup, setIsLogged, setAccessControl } = useAuth();
  const { allowmeIDUrl } = useApiConfig().config;

  const proceed = useEffectEvent(async () => {
    if (isLogged) return resetTo('Home');
    // Set by an earlier mount of this page, whose sign-in is still open.
    if (accessControl) return undefined;
    setAccessControl(true);
    try {
      await removeSession();
      // The identity server must know the device before the sign-in starts.
      await loginSignup();
      const session = await signIn(allowmeIDUrl);
      if (session) {
        login(session.accessToken, session.memberNumber);
        return resetTo((await partnerStorage.get(tourKey)) === null ? 'MeetOrby' : 'Home');
      }
    } catch {
      // Handled like a response without tokens.
    }
    await removeSession().catch(() => {});
    setIsLogged(false);
    setAccessControl(false);
    return resetTo('Home');
  });
  useEffect(() => void proceed(), []);

  return (
    <View style={styles.page}>
      <LoadingSticks />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault,
  },
});
