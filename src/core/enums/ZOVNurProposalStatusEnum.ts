/** How a proposal for the card stands. */
export const ZOVNurProposalStatusEnum = {
  FILLED: 'filled',
  DENIED: 'denied',
  APPROVED: 'approved',
} as const;
export type ZOVNurProposalStatusEnum = (typeof ZOVNurProposalStatusEnum)[keyof typeof ZOVNurProposalStatusEnum];
