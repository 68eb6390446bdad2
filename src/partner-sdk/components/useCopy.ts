import { useEffect, useState } from 'react';

import { clipboard } from '@/platform/clipboard/clipboard';

const SHOWN_MS = 2000;

/** Copies text to the clipboard. `isCopied` is true for two seconds; `hasFailed` stays true until the next attempt. */
export function useCopy() {
  const [state, setState] = useState<'copied' | 'failed'>();
  useEffect(() => {
    if (state !== 'copied') return undefined;
    const timer = setTimeout(() => setState(undefined), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [state]);

  const copy = (text: string) =>
    void clipboard.write(text).then(
      () => setState('copied'),
      () => setState('failed'),
    );
  return { copy, isCopied: state === 'copied', hasFailed: state === 'failed' };
}
