/**
 * Values of React Native's Android property `importantForAccessibility`; the last one hides nested
 * views as well.
 */
export const ZOVImportantForAccessibilityEnum = {
  AUTO: 'auto',
  YES: 'yes',
  NO: 'no',
  NO_HIDE_DESCENDANTS: 'no-hide-descendants',
} as const;
export type ZOVImportantForAccessibilityEnum =
  (typeof ZOVImportantForAccessibilityEnum)[keyof typeof ZOVImportantForAccessibilityEnum];
