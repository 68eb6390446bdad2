/**
 * Lists the known keys; the type of the same name is the union of their values.
 */
export const ZOVRemoteConfigKeysEnum = {
  DESIGN_SYSTEM: 'designTokens',
} as const;
export type ZOVRemoteConfigKeysEnum = (typeof ZOVRemoteConfigKeysEnum)[keyof typeof ZOVRemoteConfigKeysEnum];
