/** The status of an app account. */
export const ZOVUserInfoStatusEnum = {
  /** The photos of an identity document are being reviewed before the password can change. */
  PENDING_RESET_BY_PHOTO_REVIEW: 'RP1',
} as const;
export type ZOVUserInfoStatusEnum = (typeof ZOVUserInfoStatusEnum)[keyof typeof ZOVUserInfoStatusEnum];
