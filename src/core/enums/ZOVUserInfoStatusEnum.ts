/** The status of an app account. */
export const ZOVUserInfoStatusEnum = {
  /** Photos of an identity document are being checked before the password may change. */
  PENDING_RESET_BY_PHOTO_REVIEW: 'RP1',
} as const;
export type ZOVUserInfoStatusEnum = (typeof ZOVUserInfoStatusEnum)[keyof typeof ZOVUserInfoStatusEnum];
