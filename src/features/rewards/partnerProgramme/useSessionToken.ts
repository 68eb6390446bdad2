import { useEffect, useState } from 'react';

import { emitter } from '@/core/emitter';
import { handleRefreshToken, readFreshAuthorization, TOKEN_RENEWED } from '@/core/http/refreshToken';
import { getAuthorizationToken, handleNoToken } from '@/core/http/token';

/** Retry interval after a renewal that failed. */
const PAUSE_MS = 30_000;
/** Timers fire at once when they are longer than 24.8 days, and tokens may live longer. */
const DAY_MS = 24 * 60 * 60 * 1000;

/** Returns the customer's token and renews it on expiry. Undefined while loading, empty when signed out. */
export function useSessionToken() {
  const [token, setToken] = useState<string>();

  useEffect(() => {
    let isShown = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    async function refreshSessionToken() {
      const stored = await readFreshAuthorization();
      if (!isShown) return;
      setToken(stored?.token ?? '');
      if (stored?.expiresAt) {
        const left = stored.expiresAt - Date.now();
        timer = setTimeout(() => void refreshSessionToken(), left > 0 ? Math.min(left, DAY_MS) : PAUSE_MS);
      }
    }
    void refreshSessionToken();
    const stopListening = emitter.on(TOKEN_RENEWED, setToken);
    return () => {
      isShown = false;
      clearTimeout(timer);
      stopListening();
    };
  }, []);

  return token;
}

/** Renews the session after its token was refused, unless another request has done so. Resolves to the new token. */
export async function renewSessionToken(refusedToken: string) {
  const current = await getAuthorizationToken();
  if (current && current !== refusedToken) return current;
  return (await handleRefreshToken(handleNoToken, (token) => token)) || undefined;
}
