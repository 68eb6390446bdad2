/**
 * Lists the states of a permission, with undecided kept apart from refused.
 */
export const ZOVPermissionStatusEnum = {
  AUTHORIZED: 'authorized',
  DENIED: 'denied',
  RESTRICTED: 'restricted',
  UNDETERMINED: 'undetermined',
} as const;
export type ZOVPermissionStatusEnum = (typeof ZOVPermissionStatusEnum)[keyof typeof ZOVPermissionStatusEnum];
