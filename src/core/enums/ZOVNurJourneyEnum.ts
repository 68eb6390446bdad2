/** Types of credit card offers. */
export const ZOVNurJourneyEnum = {
  PRE_APPROVED: 'pre_approved',
  FIRST_PURCHASE: 'first_purchase',
} as const;
export type ZOVNurJourneyEnum = (typeof ZOVNurJourneyEnum)[keyof typeof ZOVNurJourneyEnum];
