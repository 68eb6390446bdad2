import { useCallback, useState } from 'react';

import { useMemberState } from '../providers/useMemberState';

/**
 * Returns the latest value of a request, whether it is loading, and a function that loads it. A failure resets the
 * value to `read({})`; an empty response keeps it. `ask` and `read` must be memoised.
 */
export function useLatestResponse<Answer extends object, Value>(
  ask: () => Promise<Answer | undefined>,
  read: (answer: Partial<Answer>) => Value,
  initial = read({}),
) {
  const [value, setValue] = useMemberState(initial);
  const [isLoading, setLoading] = useState(false);
  const load = useCallback(async () => {
    setLoading(true);
    try {
      const answer = await ask();
      if (answer) setValue(read(answer));
    } catch {
      setValue(read({}));
    }
    setLoading(false);
  }, [ask, read, setValue]);
  return [value, isLoading, load] as const;
}
