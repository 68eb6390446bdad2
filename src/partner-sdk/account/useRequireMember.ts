import { useEffect, useEffectEvent } from 'react';

import { useAuth } from '../providers/AuthProvider';
import { navigate } from '../services/navigation';

/** Sends a visitor who opens the page to the welcome. */
export function useRequireMember() {
  const { isLogged } = useAuth();
  const check = useEffectEvent(() => {
    if (!isLogged) navigate('Welcome');
  });
  useEffect(() => check(), []);
}
