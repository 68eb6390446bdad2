import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { focusText } from '@/platform/focus/keepFocus';

/** Returns a ref for the title of a step. The title gets the focus when the step changes, so that it is read out. */
export function useStepTitle(step: number | string) {
  const title = useRef<HostInstance>(null);
  const focused = useRef(step);
  useEffect(() => {
    if (focused.current === step) return;
    focused.current = step;
    focusText(title.current);
  }, [step]);
  return title;
}
