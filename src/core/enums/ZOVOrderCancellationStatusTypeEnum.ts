/** Whether a text is about the request itself or about what became of it. */
export const ZOVOrderCancellationStatusTypeEnum = { REQUEST: 'request', STATUS: 'status' } as const;
export type ZOVOrderCancellationStatusTypeEnum =
  (typeof ZOVOrderCancellationStatusTypeEnum)[keyof typeof ZOVOrderCancellationStatusTypeEnum];
