/** Survey answers that are shown as icons. */
export const ZOVSatisfactionLevelEnum = {
  LIKE: 'LIKE',
  DESLIKE: 'DESLIKE',
  VERY_DISSATISFIED: 'VERY-DISSATISFIED',
  DISSATISFIED: 'DISSATISFIED',
  NEUTRAL: 'NEUTRAL',
  SATISFIED: 'SATISFIED',
  VERY_SATISFIED: 'VERY-SATISFIED',
} as const;
/**
 * Union of the values, which have hyphens where the keys have underscores: `VERY_SATISFIED` stands
 * for `VERY-SATISFIED`.
 */
export type ZOVSatisfactionLevelEnum = (typeof ZOVSatisfactionLevelEnum)[keyof typeof ZOVSatisfactionLevelEnum];
