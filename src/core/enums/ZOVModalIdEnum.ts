/** Ids of the loyalty home's alerts, of which one is open at a time. */
export const ZOVModalIdEnum = {
  FIDELITY_HOME_WARNING: 'FIDELITY_HOME_WARNING',
  SIGN_UP_REGISTRATION_COMPLETE: 'SIGN_UP_REGISTRATION_COMPLETE',
  SOCIAL_LOGIN_COMPLETE: 'SOCIAL_LOGIN_COMPLETE',
  INAPP_REVIEW: 'INAPP_REVIEW',
  DELETE_USER_DATA_ALERT: 'DELETE_USER_DATA_ALERT',
} as const;
export type ZOVModalIdEnum = (typeof ZOVModalIdEnum)[keyof typeof ZOVModalIdEnum];
