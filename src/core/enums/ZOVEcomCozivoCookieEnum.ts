/** Cookie that tells the meal-kit order page that it is shown in the app. */
export const ZOVEcomCozivoCookieEnum = {
  ORIGIN_PLATFORM: 'ORIGIN_PLATFORM',
} as const;
export type ZOVEcomCozivoCookieEnum = (typeof ZOVEcomCozivoCookieEnum)[keyof typeof ZOVEcomCozivoCookieEnum];
