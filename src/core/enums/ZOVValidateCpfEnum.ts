/** Results of looking up a CPF. */
export const ZOVValidateCpfEnum = {
  /** The customer is blocked. */
  INVALID_USER: 'invalid:user',
  INVALID_CPF: 'invalid:cpf',
  /** The customer has an app account. */
  USER_ON_BASE: 'userOnBase',
  /** The customer is in the loyalty programme but has no app account. */
  USER_ON_SAP: 'userOnSap',
  NEW_USER: 'newUser',
} as const;
export type ZOVValidateCpfEnum = (typeof ZOVValidateCpfEnum)[keyof typeof ZOVValidateCpfEnum];
