/** Who may follow a link. Whatever is not public needs a signed-in customer. */
export const ZOVDeepLinkPrivacyEnum = {
  AUTHORIZED: 'authorized',
  PUBLIC: 'public',
  UNAUTHORIZED: 'unauthorized',
} as const;
export type ZOVDeepLinkPrivacyEnum = (typeof ZOVDeepLinkPrivacyEnum)[keyof typeof ZOVDeepLinkPrivacyEnum];
