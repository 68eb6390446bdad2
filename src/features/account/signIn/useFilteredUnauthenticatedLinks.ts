import { useEffect, useMemo } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';

import { fetchActiveLinks } from './actions';
import { selectActiveLinks } from './selectors';
import type { UnauthenticatedLinksEnum } from './UnauthenticatedLinksEnum';

/** Lets the screen appear before it fetches anything. */
const PAUSE_MS = 500;

const isSame = (one: object | null, other: object | null) => JSON.stringify(one) === JSON.stringify(other);

/** Returns the active links, in the order of the remote configuration. */
export function useFilteredUnauthenticatedLinks() {
  const dispatch = useAppDispatch();
  const links = useAppSelector(selectActiveLinks, isSame);

  useEffect(() => {
    const timer = setTimeout(() => dispatch(fetchActiveLinks()), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [dispatch]);

  return useMemo(
    () =>
      Object.entries(links ?? {})
        .filter(([, isActive]) => isActive === true)
        .map(([name]) => name as UnauthenticatedLinksEnum),
    [links],
  );
}
