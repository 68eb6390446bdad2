/** Status of a credit card proposal. */
export const ZOVNurProposalStatusEnum = {
  FILLED: 'filled',
  DENIED: 'denied',
  APPROVED: 'approved',
} as const;
export type ZOVNurProposalStatusEnum = (typeof ZOVNurProposalStatusEnum)[keyof typeof ZOVNurProposalStatusEnum];
