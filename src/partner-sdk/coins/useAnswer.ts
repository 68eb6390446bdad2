import { useCallback, useState } from 'react';

/**
 * What a request has told last, whether one is on its way, and what sends the next. After a failure it is what an empty
 * answer says, an answer without a body changes nothing. `ask` and `read` must stay the same functions.
 */
export function useAnswer<Answer extends object, Value>(
  ask: () => Promise<Answer | undefined>,
  read: (answer: Partial<Answer>) => Value,
  initial = read({}),
) {
  const [value, setValue] = useState(initial);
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
  }, [ask, read]);
  return [value, isLoading, load] as const;
}
