import { useState } from 'react';

import { useMain } from './MainProvider';

/**
 * Like `useState`, for data of the signed-in member: returns to `initial` when another member signs in, which happens
 * during a visit of the standalone app.
 */
export function useMemberState<T>(initial: T) {
  const { memberNumberContext } = useMain();
  const [owner, setOwner] = useState(memberNumberContext);
  const state = useState(initial);
  if (owner !== memberNumberContext) {
    setOwner(memberNumberContext);
    state[1](initial);
  }
  return state;
}
