import { useCallback, useEffect, useState } from 'react';

import { isAlone } from '../config/environments';
import { apiClient } from '../services/clients';
import { collectFingerprint } from '../services/fingerprint';
import { clearMember, readMemberNumber } from '../services/member';
import { partnerStorage } from '../services/partnerStorage';
import { removeSession } from '../services/session';
import { createProvider } from './createProvider';

/** The sign-in that the last run of the programme's own app has left. */
async function restore(login: (token: string, number: string) => void) {
  const token = await partnerStorage.get('@accessTokenVirla');
  if (token) login(token, await readMemberNumber());
}

/** Whether a member is signed in. Inside a host its customer is, from the start. */
export const [AuthProvider, useAuth] = createProvider(() => {
  const [isLogged, setIsLogged] = useState(!isAlone);
  const [accessControl, setAccessControl] = useState(false);
  // The member of the programme's own app. A host hands in its own token and member.
  const [{ accessTokenVirla, memberNumber }, setSession] = useState({ accessTokenVirla: '', memberNumber: '' });

  const login = useCallback((token: string, number: string) => {
    setIsLogged(true);
    setSession({ accessTokenVirla: token, memberNumber: number });
  }, []);

  useEffect(() => {
    // What can't be read is no sign-in.
    if (isAlone) restore(login).catch(() => {});
  }, [login]);

  /** Rejects when the back-end doesn't end the session: then the member stays signed in. */
  const logout = useCallback(async (onDone?: () => void) => {
    if (isAlone && (await partnerStorage.get('@accessTokenVirla'))) await apiClient.post('logOut');
    setIsLogged(false);
    setAccessControl(false);
    setSession({ accessTokenVirla: '', memberNumber: '' });
    await clearMember();
    await removeSession();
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
