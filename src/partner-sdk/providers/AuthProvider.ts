import { useCallback, useState } from 'react';

import { collectFingerprint } from '../services/fingerprint';
import { forgetMember } from '../services/member';
import { partnerStorage } from '../services/partnerStorage';
import { createProvider } from './createProvider';

/** Whether a member is signed in. Inside a host its customer is, from the start. */
export const [AuthProvider, useAuth] = createProvider(() => {
  const [isLogged, setIsLogged] = useState(true);
  const [accessControl, setAccessControl] = useState(false);
  // The member of the programme's own app. A host hands in its own token and member.
  const [{ accessTokenVirla, memberNumber }, setSession] = useState({ accessTokenVirla: '', memberNumber: '' });

  const login = useCallback((token: string, number: string) => {
    setIsLogged(true);
    setSession({ accessTokenVirla: token, memberNumber: number });
  }, []);

  const logout = useCallback(async (onDone?: () => void) => {
    setIsLogged(false);
    setAccessControl(false);
    setSession({ accessTokenVirla: '', memberNumber: '' });
    await forgetMember();
    await partnerStorage.set('@isLogged', 'false');
    await partnerStorage.remove('@accessTokenVirla');
    await partnerStorage.remove('@refreshTokenVirla');
    if (typeof onDone === 'function') onDone();
  }, []);

  return {
    isLogged,
    accessTokenVirla,
    memberNumber,
    accessControl,
    login,
    logout,
    setIsLogged,
    setAccessControl,
    loginSignup: collectFingerprint,
  };
});
