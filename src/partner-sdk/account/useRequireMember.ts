/*
 * Checks the login once, on mount: the effect event reads isLogged without making a later logout
 * trigger the redirect.
 */
import { useEffect, useEffectEvent } from 'react';

import { useAuth } from '../providers/AuthProvider';
import { navigate } from '../services/navigation';

/** Redirects visitors to the welcome page. */
export function useRequireMember() {
  const { isLogged } = useAuth();
  const check = useEffectEvent(() => {
    if (!isLogged) navigate('Welcome');
  });
  useEffect(() => check(), []);
}
