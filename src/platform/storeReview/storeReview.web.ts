import { sendToVendor } from '../vendors/sendToVendor';
import type { storeReview as StoreReview } from './storeReview';

/** Browsers have no app store, so the request is only reported. */
export const storeReview: typeof StoreReview = {
  isAvailable: () => true,
  ask: async () => sendToVendor('storeReview', 'requested'),
};
