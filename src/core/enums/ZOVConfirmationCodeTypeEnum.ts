/** Purposes of an SMS confirmation code. */
export const ZOVConfirmationCodeTypeEnum = {
  PRIZES_COINS: 'prizes-coins',
  FORGOT_PASSWORD: 'forgot-password',
  CELLPHONE: 'serasa-cellphone',
} as const;
export type ZOVConfirmationCodeTypeEnum =
  (typeof ZOVConfirmationCodeTypeEnum)[keyof typeof ZOVConfirmationCodeTypeEnum];
