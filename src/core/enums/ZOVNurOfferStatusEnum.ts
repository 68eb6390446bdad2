/** Offer status in the card's back-end. */
export const ZOVNurOfferStatusEnum = {
  PRE_APPROVED: 'pre_approved',
  DERIVATIVE: 'derivative',
  DENIED: 'denied',
} as const;
export type ZOVNurOfferStatusEnum = (typeof ZOVNurOfferStatusEnum)[keyof typeof ZOVNurOfferStatusEnum];
