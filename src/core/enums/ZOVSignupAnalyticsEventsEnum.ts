/**
 * Holds the analytics event name of the sign-up, nested under `SIGNUP`.
 */
export const ZOVSignupAnalyticsEventsEnum = { SIGNUP: { ANALYTICS: 'register' } } as const;
