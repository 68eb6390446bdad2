import { FIDELITY_STACK, jumpToFidelity } from '@/core/navigation/fidelityStack';
import { isTabMounted } from '@/core/navigation/rootNavigation';

/** Time that the tab's stack takes to mount; until then it can't open a screen. */
const MOUNT_MS = 200;

let timer: ReturnType<typeof setTimeout> | undefined;

/** Returns a press handler that opens a screen in the loyalty tab. A later press cancels the one before. */
export const inFidelity = (open: () => void) => () => {
  clearTimeout(timer);
  const isMounted = isTabMounted(FIDELITY_STACK.TAB_NAME);
  jumpToFidelity();
  // Opens the screen immediately, or the home would flash up.
  if (isMounted) open();
  else timer = setTimeout(open, MOUNT_MS);
};
