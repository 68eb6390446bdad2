/** Which offer of the store's credit card a customer has. */
export const ZOVNurJourneyEnum = {
  PRE_APPROVED: 'pre_approved',
  FIRST_PURCHASE: 'first_purchase',
} as const;
export type ZOVNurJourneyEnum = (typeof ZOVNurJourneyEnum)[keyof typeof ZOVNurJourneyEnum];
