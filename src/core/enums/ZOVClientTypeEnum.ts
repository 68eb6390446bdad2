/**
 * Client types. The value of `FIDELITY` is 'LOYALTY', not its own name.
 */
export const ZOVClientTypeEnum = {
  FIDELITY: 'LOYALTY',
  COMMON: 'COMMON',
} as const;
export type ZOVClientTypeEnum = (typeof ZOVClientTypeEnum)[keyof typeof ZOVClientTypeEnum];
