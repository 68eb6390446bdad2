/** Steps of the credit card proposal, in order. */
export const ZOVNurPreApprovedStepsEnum = {
  SELECT_CARD: 'SelectCardSection',
  CONTACT: 'ContactSection',
  PERSONAL: 'PersonalSection',
  ADDRESS: 'AddressSection',
  OCCUPATION: 'OccupationSection',
  CUSTOM_CARD: 'CustomCardSection',
  SUCCESS: 'SuccessSection',
  FAILURE: 'FailureSection',
} as const;
/**
 * Union of the section names, not of the keys: `'ContactSection'` is assignable, `'CONTACT'` is
 * not. The type does not express the order.
 */
export type ZOVNurPreApprovedStepsEnum = (typeof ZOVNurPreApprovedStepsEnum)[keyof typeof ZOVNurPreApprovedStepsEnum];
