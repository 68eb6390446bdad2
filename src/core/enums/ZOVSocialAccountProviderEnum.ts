/** The social identity platform's names of the providers. */
export const ZOVSocialAccountProviderEnum = {
  GOOGLE: 'google.com',
  FACEBOOK: 'facebook.com',
  APPLE: 'apple.com',
} as const;
export type ZOVSocialAccountProviderEnum =
  (typeof ZOVSocialAccountProviderEnum)[keyof typeof ZOVSocialAccountProviderEnum];
