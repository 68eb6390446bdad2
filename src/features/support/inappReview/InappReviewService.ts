/*
 * Puts callbacks in front of the platform's review promise.
 */
import { storeReview } from '@/platform/storeReview/storeReview';

/**
 * As the default failure callback, it keeps a rejection from going unhandled.
 */
const nothing = () => {};

/** Rating dialog of the app store. */
export const InappReviewService = {
  isAvailable: () => storeReview.isAvailable(),
  triggerUI(onSuccess: () => void = nothing, onFailure: (error: unknown) => void = nothing) {
    storeReview.ask().then(onSuccess, onFailure);
  },
};
