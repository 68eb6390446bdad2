import type { RootState } from '@/core/state';

/** Whether the customer can pay with the card before it has arrived. */
export const selectHasFirstPurchaseOffer = ({ nurOffer }: RootState) =>
  nurOffer.isFirstPurchase && !!nurOffer.imagesJourney.isActive;
