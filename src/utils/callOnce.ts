let isOpen = true;
let reopening: ReturnType<typeof setTimeout> | undefined;

/**
 * Throttles across the whole app: runs the function unless another one ran a moment ago. So quick presses on two
 * banners open one screen.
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
