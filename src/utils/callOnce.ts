let isOpen = true;
let reopening: ReturnType<typeof setTimeout> | undefined;

/**
 * Runs the function unless another one ran a moment ago. The gate is the whole app's: a press on one banner keeps a
 * press on the next from opening a second screen.
 */
export function callOnce(run: () => void, waitMs = 500) {
  if (!isOpen) return;
  isOpen = false;
  clearTimeout(reopening);
  reopening = setTimeout(() => {
    isOpen = true;
  }, waitMs);
  run();
}
