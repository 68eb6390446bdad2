import type { OfferId } from '@/models/Offer';

export const ACTION_NAVIGATE_TO_GUIDED_PURCHASE = 'GUIDED_PURCHASE_STORE.NAVIGATE_TO_GUIDED_PURCHASE';

/** Opens the shop's offers, at a category and an offer if they are given. */
export const navigateToGuidedPurchase = (categoryId?: string | number | null, promotionId?: OfferId | null) =>
  ({ type: ACTION_NAVIGATE_TO_GUIDED_PURCHASE, payload: { categoryId, promotionId } }) as const;
