import { sendToVendor } from '../vendors/sendToVendor';
import type { storeReview as StoreReview } from './storeReview';

/** A browser has no store: the question is only reported. */
export const storeReview: typeof StoreReview = {
  isAvailable: () => true,
  ask: async () => sendToVendor('storeReview', 'requested'),
};
