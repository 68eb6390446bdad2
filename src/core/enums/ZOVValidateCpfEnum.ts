/** What is known of a CPF. */
export const ZOVValidateCpfEnum = {
  /** A customer who is blocked. */
  INVALID_USER: 'invalid:user',
  INVALID_CPF: 'invalid:cpf',
  /** Has an app account. */
  USER_ON_BASE: 'userOnBase',
  /** In the loyalty programme, without an app account. */
  USER_ON_SAP: 'userOnSap',
  NEW_USER: 'newUser',
} as const;
export type ZOVValidateCpfEnum = (typeof ZOVValidateCpfEnum)[keyof typeof ZOVValidateCpfEnum];
