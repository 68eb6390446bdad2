let isOpen = true;
let reopening: ReturnType<typeof setTimeout> | undefined;

/**
 * Runs the function unless another call ran within the wait time, anywhere in the app: quick presses on two banners
 * open one screen.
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
