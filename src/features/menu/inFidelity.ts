import { jumpToFidelity } from '@/core/navigation/fidelityStack';

/** The tab's stack must be mounted before a screen can open in it. */
const MOUNT_MS = 200;

let timer: ReturnType<typeof setTimeout> | undefined;

/** Makes an entry's action of what opens a screen of the loyalty tab; the entry that was pressed last counts. */
export const inFidelity = (open: () => void) => () => {
  jumpToFidelity();
  clearTimeout(timer);
  timer = setTimeout(open, MOUNT_MS);
};
