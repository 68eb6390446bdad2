import { useCallback, useEffect, useState } from 'react';

import { removePendingOperations } from '@/platform/storage/pendingOperations';

import { isStandalone } from '../config/environments';
import { apiClient } from '../services/clients';
import { collectFingerprint } from '../services/fingerprint';
import { clearMember, readMemberNumber } from '../services/member';
import { partnerStorage } from '../services/partnerStorage';
import { removeSession } from '../services/session';
import { createProvider } from './createProvider';

/** Signs the member of the last run in again; only in the standalone app. */
async function restore(login: (token: string, number: string) => void) {
  const token = await partnerStorage.get('@accessTokenVirla');
  if (token) login(token, await readMemberNumber());
}

/** Whether a member is signed in. Embedded, that is always the case. */
export const [AuthProvider, useAuth] = createProvider(() => {
  const [isLogged, setIsLogged] = useState(!isStandalone);
  const [accessControl, setAccessControl] = useState(false);
  // Only set in the standalone app: a host passes its own token and member.
  const [{ accessTokenVirla, memberNumber }, setSession] = useState({ accessTokenVirla: '', memberNumber: '' });

  const login = useCallback((token: string, number: string) => {
    setIsLogged(true);
    setSession({ accessTokenVirla: token, memberNumber: number });
  }, []);

  useEffect(() => {
    // An unreadable session counts as signed out.
    if (isStandalone) restore(login).catch(() => {});
  }, [login]);

  /** Rejects if the back-end can't end the session; the member then stays signed in. */
  const logout = useCallback(async (onDone?: () => void) => {
    if (isStandalone && (await partnerStorage.get('@accessTokenVirla'))) {
      await apiClient.post('logOut');
      await removePendingOperations(() => true);
    }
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
