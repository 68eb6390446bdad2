/**
 * Accessibility action names as React Native spells them, for buttons and adjustable controls.
 */
export const ZOVAccessibilityAction = {
  ACTIVATE: 'activate',
  INCREMENT: 'increment',
  DECREMENT: 'decrement',
} as const;
export type ZOVAccessibilityAction = (typeof ZOVAccessibilityAction)[keyof typeof ZOVAccessibilityAction];
