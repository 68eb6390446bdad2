/** Whether a text is about the request or about its result. */
export const ZOVOrderCancellationStatusTypeEnum = { REQUEST: 'request', STATUS: 'status' } as const;
export type ZOVOrderCancellationStatusTypeEnum =
  (typeof ZOVOrderCancellationStatusTypeEnum)[keyof typeof ZOVOrderCancellationStatusTypeEnum];
