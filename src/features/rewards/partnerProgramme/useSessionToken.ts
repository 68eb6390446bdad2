import { useEffect, useState } from 'react';

import { emitter } from '@/core/emitter';
import {
  getAuthorizationToken,
  handleNoToken,
  handleRefreshToken,
  readAuthorization,
  TOKEN_RENEWED,
  validateToken,
} from '@/core/http/token';

/** Without a connection the renewal is tried again after this time. */
const PAUSE_MS = 30_000;

/** The customer's token, renewed as it expires. Undefined until it is known, empty when nobody is signed in. */
export function useSessionToken() {
  const [token, setToken] = useState<string>();

  useEffect(() => {
    let isShown = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    async function refreshSessionToken() {
      // Offline the old one has to do.
      await validateToken().catch(() => {});
      const stored = await readAuthorization();
      if (!isShown) return;
      setToken(stored?.token ?? '');
      if (stored?.expiresAt) {
        const left = stored.expiresAt - Date.now();
        timer = setTimeout(() => void refreshSessionToken(), left > 0 ? left : PAUSE_MS);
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
