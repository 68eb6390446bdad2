import { useMemo } from 'react';

import { useParams } from '../entry/ParamsProvider';
import { applyConfig } from '../services/applyConfig';
import { keepMemberNumber } from '../services/member';
import { createProvider } from './createProvider';

/** The member whom requests are about; the clients are ready for them before anything below is drawn. */
export const [MainProvider, useMain] = createProvider(() => {
  const { jwtToken, partner, environment, member } = useParams();

  useMemo(() => applyConfig(jwtToken, partner, environment), [jwtToken, partner, environment]);
  useMemo(() => {
    // When it can't be kept, each request fails on reading it.
    if (member) keepMemberNumber(member).catch(() => {});
  }, [member]);

  return { memberNumberContext: member };
});
