import { sendToVendor } from '../vendors/sendToVendor';

let isEnabled = false;

/** Collects how long the app took to start; off unless it is switched on. */
export const firebasePerformance = {
  setCollectionEnabled(enabled: boolean) {
    if (enabled && !isEnabled) sendToVendor('firebase-performance', '_app_start', { milliseconds: performance.now() });
    isEnabled = enabled;
    return Promise.resolve();
  },
};
