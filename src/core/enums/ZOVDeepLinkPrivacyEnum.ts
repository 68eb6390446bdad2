/** Who may open a deep link. Only public ones work without a signed-in customer. */
export const ZOVDeepLinkPrivacyEnum = {
  AUTHORIZED: 'authorized',
  PUBLIC: 'public',
  UNAUTHORIZED: 'unauthorized',
} as const;
export type ZOVDeepLinkPrivacyEnum = (typeof ZOVDeepLinkPrivacyEnum)[keyof typeof ZOVDeepLinkPrivacyEnum];
