/** Status of a cancellation request. */
export const ZOVOrderCancellationStatusEnum = {
  REQUESTED: 'CANCELLATION_REQUESTED',
  REFUSED: 'CANCELLATION_DENIED',
  SUCCEEDED: 'SUCESSO_CANCELAMENTO',
  FAILED: 'ERRO_CANCELAMENTO',
} as const;
/**
 * Union of the status codes, not of the keys: a refused request has the value
 * `CANCELLATION_DENIED`, not `REFUSED`.
 */
export type ZOVOrderCancellationStatusEnum =
  (typeof ZOVOrderCancellationStatusEnum)[keyof typeof ZOVOrderCancellationStatusEnum];
