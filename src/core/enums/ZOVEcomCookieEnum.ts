/** Cookies for the shop's web pages. */
export const ZOVEcomCookieEnum = {
  USER_DATA: 'USER_DATA',
  USER_TOKENS: 'USER_TOKENS',
} as const;
export type ZOVEcomCookieEnum = (typeof ZOVEcomCookieEnum)[keyof typeof ZOVEcomCookieEnum];
