/*
 * Passes app lifecycle and tracking events to a queued vendor channel. Settings and registered
 * extensions are kept in module variables, shared by the whole app. The launch id and log level
 * travel with the start message, so they must be set before `start`.
 */
import { keyValue } from '../storage/keyValue';
import { createQueuedVendor } from '../vendors/createQueuedVendor';

export type AdobeExtension = 'Lifecycle' | 'Identity' | 'Signal' | 'Analytics';

const STORED_ID = 'adobeExperienceCloudId';
const ID_LENGTH = 38;

const vendor = createQueuedVendor('adobe');
/**
 * Lifecycle events are dropped, not queued, while 'Lifecycle' isn't registered. Without
 * 'Identity', the id stays empty.
 */
const extensions = new Set<AdobeExtension>();
let logLevel = 'error';
let launchId = '';

async function getOrCreateId() {
  const known = await keyValue.getItem(STORED_ID);
  if (known) return known;
  // 38 random digits, kept as a string because leading zeros count and a number would lose
  // precision.
  const made = Array.from({ length: ID_LENGTH }, () => Math.floor(Math.random() * 10)).join('');
  await keyValue.setItem(STORED_ID, made);
  return made;
}

/** Adobe Experience Platform. Before the start there is no id, and events are queued. */
export const adobe = {
  setLogLevel(level: 'error' | 'warning' | 'debug' | 'verbose') {
    logLevel = level;
  },
  configure(id: string) {
    launchId = id;
  },
  register(extension: AdobeExtension) {
    extensions.add(extension);
  },
  start() {
    // A second call sends nothing, so later settings don't reach the vendor.
    if (vendor.isStarted) return;
    vendor.start();
    vendor.send('start', { launchId, logLevel });
  },

  lifecycleStart(context: object) {
    if (extensions.has('Lifecycle')) vendor.send('lifecycleStart', context);
  },
  lifecyclePause() {
    if (extensions.has('Lifecycle')) vendor.send('lifecyclePause', null);
  },

  trackState(name: string, data: object) {
    vendor.send('state', { name, data });
  },
  trackAction(name: string, data: object) {
    vendor.send('action', { name, data });
  },

  /** Stable until the app is uninstalled; empty before the start. */
  getExperienceCloudId: async () => (vendor.isStarted && extensions.has('Identity') ? getOrCreateId() : ''),
};
