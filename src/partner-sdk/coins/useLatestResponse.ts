import { useCallback, useState } from 'react';

import { useMemberState } from '../providers/useMemberState';

/**
 * Returns the latest value of a request, whether it is loading, and a function that loads it. A failure resets the
 * value to `read({})`; an empty response keeps it. `fetchLatest` and `read` must be memoised.
 */
export function useLatestResponse<Data extends object, Value>(
  fetchLatest: () => Promise<Data | undefined>,
  read: (response: Partial<Data>) => Value,
  initial = read({}),
) {
  const [value, setValue] = useMemberState(initial);
  const [isLoading, setLoading] = useState(false);
  const load = useCallback(async () => {
    setLoading(true);
    try {
      const response = await fetchLatest();
      if (response) setValue(read(response));
    } catch {
      setValue(read({}));
    }
    setLoading(false);
  }, [fetchLatest, read, setValue]);
  return [value, isLoading, load] as const;
}
