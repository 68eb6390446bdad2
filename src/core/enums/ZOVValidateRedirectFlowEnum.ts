/** How customers who forgot their password can identify themselves. */
export const ZOVValidateRedirectFlowEnum = {
  PHOTO: 'photo',
  EMAIL: 'e-mail',
  SMS: 'sms',
} as const;
export type ZOVValidateRedirectFlowEnum =
  (typeof ZOVValidateRedirectFlowEnum)[keyof typeof ZOVValidateRedirectFlowEnum];
