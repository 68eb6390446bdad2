import { useEffect, useEffectEvent } from 'react';

import { useAuth } from '../../providers/AuthProvider';
import { firstAccessKey, partnerStorage } from '../../services/partnerStorage';
import { refreshToken } from '../../services/session';

/** Renews the session of the last run of the standalone app. */
export function useSessionAtStart() {
  const { login, setIsLogged, setAccessControl } = useAuth();

  const restore = useEffectEvent(async () => {
    // New customers see the onboarding first.
    if ((await partnerStorage.get(firstAccessKey)) === null) return;
    if ((await partnerStorage.get('@isLogged')) === 'true') {
      const session = await refreshToken();
      if (session) login(session.accessToken, session.memberNumber);
    } else {
      setIsLogged(false);
      setAccessControl(false);
    }
  });
  useEffect(() => {
    // A refused renewal opens its own page. Without a response, the session stays as it is.
    restore().catch(() => {});
  }, []);
}
