import { waitForQuietNetwork } from '../network/fetchText';

interface LazyComponent {
  readonly preload: () => Promise<unknown>;
}

/** A pause this long means that the screen has finished its requests. */
const QUIET_MS = 200;

/**
 * Loads the code of components one at a time, so that a press waits for one download at most. Starts once the current
 * screen has its data, whose requests would otherwise wait for these downloads.
 */
export async function preloadWhenIdle(components: readonly LazyComponent[]) {
  if (!('requestIdleCallback' in globalThis)) return;
  // The screen sends its first requests after it has rendered.
  await new Promise((resolve) => setTimeout(resolve, QUIET_MS));
  for (const component of components) {
    await waitForQuietNetwork(QUIET_MS);
    await new Promise((resolve) => requestIdleCallback(resolve));
    // A failed download is repeated when the component is shown.
    await component.preload().catch(() => {});
  }
}
