/*
 * Passes events on to the vendor channel, gated by a project key that the module keeps in memory.
 */
import { sendToVendor } from '../vendors/sendToVendor';

let projectKey: string | undefined;

/** Records nothing before the start, which remote config decides on. */
function record(event: string, payload: object) {
  if (projectKey !== undefined) sendToVendor('smartlook', event, payload);
}

export const smartlook = {
  start(key: string) {
    // Starting again with the same key sends nothing; another key replaces it and sends a new
    // start event.
    if (projectKey === key) return;
    // Set first, or `record` would drop the start event itself.
    projectKey = key;
    record('start', { key });
  },
  trackNavigationEvent(name: string, viewState: 'enter' | 'exit') {
    record('navigation', { name, viewState });
  },
  trackCustomEvent(name: string, properties: object) {
    record(name, properties);
  },
};
