/**
 * Names the analytics events of social login, from the button to registration and account linking.
 */
export const ZOVSocialLoginEventsEnum = {
  SOCIAL_LOGIN_BUTTON: 'click_login_social',
  SOCIAL_LOGIN_ERROR: 'login_social_error',
  SOCIAL_LOGIN_COMPLETE: 'login_social_complete',
  SOCIAL_ACCOUNT_CONNECTED: 'social_account_connected',
  SOCIAL_ACCOUNT_CONNECT_ERROR: 'social_account_connect_error',
  SOCIAL_REGISTER_START: 'social_register_start',
  SOCIAL_REGISTER_COMPLETE: 'social_register_complete',
  UPDATE_SOCIAL_ACCOUNT_CONNECT_COMPLETE: 'login',
} as const;
/**
 * Includes the plain `login`, the only value here that does not contain `social`.
 */
export type ZOVSocialLoginEventsEnum = (typeof ZOVSocialLoginEventsEnum)[keyof typeof ZOVSocialLoginEventsEnum];
