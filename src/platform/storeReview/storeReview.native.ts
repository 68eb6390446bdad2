import type { storeReview as StoreReview } from './storeReview';

// Determined at startup, since `isAvailable` is synchronous.
let isThere = false;
const loaded = import('expo-store-review');
loaded
  .then((expo) => expo.isAvailableAsync())
  .then(
    (answer) => {
      isThere = answer;
    },
    () => {},
  );

export const storeReview: typeof StoreReview = {
  isAvailable: () => isThere,
  ask: async () => (await loaded).requestReview(),
};
