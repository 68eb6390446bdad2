/**
 * Gives the two outcomes of a cancellation request as lower-case strings.
 */
export const ZOVOrderCancellationRequestStatusEnum = { SUCCEEDED: 'succeeded', FAILED: 'failed' } as const;
export type ZOVOrderCancellationRequestStatusEnum =
  (typeof ZOVOrderCancellationRequestStatusEnum)[keyof typeof ZOVOrderCancellationRequestStatusEnum];
