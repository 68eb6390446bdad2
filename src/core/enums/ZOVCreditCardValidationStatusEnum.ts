/**
 * Outcome of checking card data, with unfinished input kept apart from wrong input.
 */
export const ZOVCreditCardValidationStatusEnum = {
  VALID: 'valid',
  INVALID: 'invalid',
  INCOMPLETE: 'incomplete',
} as const;
export type ZOVCreditCardValidationStatusEnum =
  (typeof ZOVCreditCardValidationStatusEnum)[keyof typeof ZOVCreditCardValidationStatusEnum];
