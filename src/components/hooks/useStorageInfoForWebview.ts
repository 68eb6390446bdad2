import { useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';

import { validateToken } from '@/core/http/token';
import { type RootState, useAppSelector } from '@/core/state';
import { StorageService } from '@/core/storage/StorageService';

interface StoredSignIn {
  token?: string;
  refreshToken?: string;
  expiresIn?: string;
}

const selectCustomer = ({ user }: RootState) => user.user;
const signedOut = { accesstoken: null, expires: null, refreshtoken: null };

/** Returns the customer's data and session for web pages that require a login. */
export function useStorageInfoForWebview() {
  const dataUser = useAppSelector(selectCustomer, shallowEqual);
  const [signIn, setSignIn] = useState<Record<keyof typeof signedOut, string | null>>(signedOut);

  useEffect(() => {
    let isShown = true;
    // Without a request for a while, the stored token has expired. Offline it stays in use.
    validateToken()
      .catch(() => {})
      .then(() => StorageService.getObject<StoredSignIn>('auth'))
      .then((stored) => {
        if (!isShown || typeof stored?.token !== 'string' || !stored.token) return;
        setSignIn({
          accesstoken: stored.token.replace('Bearer ', ''),
          expires: stored.expiresIn ?? null,
          refreshtoken: stored.refreshToken ?? null,
        });
      })
      .catch(() => {});
    return () => {
      isShown = false;
    };
  }, []);

  return { ...signIn, dataUser };
}
