import { sendToVendor } from '../vendors/sendToVendor';

let isEnabled = false;

/** Reports the app's start time. Off until it is enabled. */
export const firebasePerformance = {
  setCollectionEnabled(enabled: boolean) {
    if (enabled && !isEnabled) sendToVendor('firebase-performance', '_app_start', { milliseconds: performance.now() });
    isEnabled = enabled;
    return Promise.resolve();
  },
};
