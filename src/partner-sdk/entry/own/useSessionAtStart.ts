import { useEffect, useEffectEvent } from 'react';

import { useAuth } from '../../providers/AuthProvider';
import { firstAccessKey, partnerStorage } from '../../services/partnerStorage';
import { refreshToken } from '../../services/session';

/** Renews the sign-in that the last run of the programme's own app has left. */
export function useSessionAtStart() {
  const { login, setIsLogged, setAccessControl } = useAuth();

  const restore = useEffectEvent(async () => {
    // Whoever is new is welcomed first.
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
    // A refusal has opened a page of its own; without an answer the sign-in stays as it was.
    restore().catch(() => {});
  }, []);
}
