import { useState } from 'react';

/** Whether the last request has ended without new data: it has failed. */
export function useHasFailed(isLoading: boolean, loaded: unknown) {
  const [last, setLast] = useState({ isLoading, loaded, hasFailed: false });
  const hasChanged = last.isLoading !== isLoading || (isLoading && last.loaded !== loaded);
  if (hasChanged) setLast({ isLoading, loaded, hasFailed: !isLoading && last.loaded === loaded });
  return last.hasFailed;
}
