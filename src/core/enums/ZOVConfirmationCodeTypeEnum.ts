/** What a code by SMS is asked for. */
export const ZOVConfirmationCodeTypeEnum = {
  PRIZES_COINS: 'prizes-coins',
  FORGOT_PASSWORD: 'forgot-password',
  CELLPHONE: 'serasa-cellphone',
} as const;
export type ZOVConfirmationCodeTypeEnum =
  (typeof ZOVConfirmationCodeTypeEnum)[keyof typeof ZOVConfirmationCodeTypeEnum];
