import type { HostInstance } from 'react-native';

import { screenReader } from '@/platform/screenReader/screenReader';

type Target = HostInstance | { readonly current: HostInstance | null };

/** Moves the focus of an active screen reader to the view, then calls `then`. */
export async function setInitialFocusAccessibility(target?: Target | null, then?: () => void) {
  try {
    if (!target || !(await screenReader.isEnabled())) return;
    screenReader.focus(
      () => ('current' in target ? target.current : target),
      () => then?.(),
    );
  } catch {
    // The customer can still find the view manually.
  }
}
