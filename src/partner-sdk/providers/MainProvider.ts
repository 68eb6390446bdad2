import { useMemo } from 'react';

import { isStandalone } from '../config/environments';
import { applyConfig } from '../services/applyConfig';
import { saveMemberNumber } from '../services/member';
import { useAuth } from './AuthProvider';
import { createProvider } from './createProvider';
import { useParams } from './ParamsProvider';

/** The member whom requests are about. Configures the clients during rendering, before any child sends a request. */
export const [MainProvider, useMain] = createProvider(() => {
  const { jwtToken, partner, environment, member: ofHost } = useParams();
  const { isLogged, accessTokenVirla, memberNumber } = useAuth();
  const member = isStandalone ? memberNumber : ofHost;
  const isVisitor = isStandalone && !(isLogged && accessTokenVirla);

  useMemo(() => applyConfig(jwtToken, partner, environment, isVisitor), [jwtToken, partner, environment, isVisitor]);
  useMemo(() => {
    // If saving fails, each request fails when it reads the number.
    if (member) saveMemberNumber(member).catch(() => {});
  }, [member]);

  return { memberNumberContext: member };
});
