/**
 * App states as React Native's `AppState` reports them; `useIsReachable` compares against
 * `ACTIVE`.
 */
export const ZOVAppStateEnum = {
  ACTIVE: 'active',
  INACTIVE: 'inactive',
  BACKGROUND: 'background',
} as const;
export type ZOVAppStateEnum = (typeof ZOVAppStateEnum)[keyof typeof ZOVAppStateEnum];
