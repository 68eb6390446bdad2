/**
 * Scope of location access: at all times, or while the app is in use.
 */
export const ZOVLocationPermissionTypeEnum = {
  ALWAYS: 'always',
  WHEN_IN_USE: 'whenInUse',
} as const;
export type ZOVLocationPermissionTypeEnum =
  (typeof ZOVLocationPermissionTypeEnum)[keyof typeof ZOVLocationPermissionTypeEnum];
