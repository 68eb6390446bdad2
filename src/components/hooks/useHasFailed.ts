import { useState } from 'react';

/** Returns whether the last request failed, which is when it ended without new data. */
export function useHasFailed(isLoading: boolean, loaded: unknown) {
  const [last, setLast] = useState({ isLoading, loaded, hasFailed: false });
  const hasChanged = last.isLoading !== isLoading || (isLoading && last.loaded !== loaded);
  if (hasChanged) setLast({ isLoading, loaded, hasFailed: !isLoading && last.loaded === loaded });
  return last.hasFailed;
}
