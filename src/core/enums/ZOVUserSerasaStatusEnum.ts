/** A customer's `motivoStatus`: what the credit bureau's check of the registration led to. */
export const ZOVUserSerasaStatusEnum = {
  PENDING_SIGN_UP: 'ZC9',
  CANCELED: 'ZC8',
  PENDING_CONFIRMATION: 'ZC7',
} as const;
export type ZOVUserSerasaStatusEnum = (typeof ZOVUserSerasaStatusEnum)[keyof typeof ZOVUserSerasaStatusEnum];
