/*
 * Joins the customer from the store with the stored session, which is read once per mount and
 * renamed to the keys of the result. Until that read ends, the three session values are null.
 */
import { useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';

import { readFreshAuthorization } from '@/core/http/refreshToken';
import { type RootState, useAppSelector } from '@/core/state';

const selectCustomer = ({ user }: RootState) => user.user;
const signedOut = { accesstoken: null, expires: null, refreshtoken: null };

/** Returns the customer's data and session for web pages that require a login. */
export function useStorageInfoForWebview() {
  const dataUser = useAppSelector(selectCustomer, shallowEqual);
  const [signIn, setSignIn] = useState<Record<keyof typeof signedOut, string | null>>(signedOut);

  useEffect(() => {
    let isShown = true;
    void readFreshAuthorization().then((stored) => {
      // Drops an answer that arrives after unmounting. A missing or empty token leaves all three
      // values null, so there is never half a session.
      if (!isShown || typeof stored?.token !== 'string' || !stored.token) return;
      const { token, expiresIn, refreshToken } = stored;
      // Turns 'Bearer abc' into 'abc'; a token without the prefix stays as it is.
      setSignIn({ accesstoken: token.replace('Bearer ', ''), expires: expiresIn, refreshtoken: refreshToken });
    });
    return () => {
      isShown = false;
    };
  }, []);

  return { ...signIn, dataUser };
}
