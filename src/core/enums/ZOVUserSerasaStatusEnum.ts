/** A customer's `motivoStatus`: result of the credit bureau's check. */
export const ZOVUserSerasaStatusEnum = {
  PENDING_SIGN_UP: 'ZC9',
  CANCELED: 'ZC8',
  PENDING_CONFIRMATION: 'ZC7',
} as const;
export type ZOVUserSerasaStatusEnum = (typeof ZOVUserSerasaStatusEnum)[keyof typeof ZOVUserSerasaStatusEnum];
