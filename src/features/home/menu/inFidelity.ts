import { FIDELITY_STACK, jumpToFidelity } from '@/core/navigation/fidelityStack';
import { isTabMounted } from '@/core/navigation/rootNavigation';

/** How long the tab's stack takes to mount; before that no screen can open in it. */
const MOUNT_MS = 200;

let timer: ReturnType<typeof setTimeout> | undefined;

/** Makes an entry's action of what opens a screen of the loyalty tab; the entry that was pressed last counts. */
export const inFidelity = (open: () => void) => () => {
  clearTimeout(timer);
  const isMounted = isTabMounted(FIDELITY_STACK.TAB_NAME);
  jumpToFidelity();
  // At once, so that the home below it never shows.
  if (isMounted) open();
  else timer = setTimeout(open, MOUNT_MS);
};
