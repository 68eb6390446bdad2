/** The cookie that tells the meal-kit orders page where it is shown. */
export const ZOVEcomCozivoCookieEnum = {
  ORIGIN_PLATFORM: 'ORIGIN_PLATFORM',
} as const;
export type ZOVEcomCozivoCookieEnum = (typeof ZOVEcomCozivoCookieEnum)[keyof typeof ZOVEcomCozivoCookieEnum];
