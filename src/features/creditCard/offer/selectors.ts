import type { RootState } from '@/core/state';

/** Whether the card's offer or its campaign could not be loaded. */
export const selectHasOfferFailed = ({ nurOffer }: RootState) =>
  nurOffer.hasLoadFailed ||
  ((nurOffer.isPreApproved || nurOffer.isFirstPurchase) && nurOffer.imagesJourney.isActive === undefined);

/** Whether the customer can pay with the card before it has arrived. */
export const selectHasFirstPurchaseOffer = ({ nurOffer }: RootState) =>
  nurOffer.isFirstPurchase && !!nurOffer.imagesJourney.isActive;
