/**
 * Cookie value that marks a page as shown in a web view.
 */
export const ZOVEcomCozivoCookieValueEnum = {
  WEBVIEW: 'webview',
} as const;
export type ZOVEcomCozivoCookieValueEnum =
  (typeof ZOVEcomCozivoCookieValueEnum)[keyof typeof ZOVEcomCozivoCookieValueEnum];
