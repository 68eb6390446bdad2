/** Provider ids of the social identity platform. */
export const ZOVSocialAccountProviderEnum = {
  GOOGLE: 'google.com',
  FACEBOOK: 'facebook.com',
  APPLE: 'apple.com',
} as const;
export type ZOVSocialAccountProviderEnum =
  (typeof ZOVSocialAccountProviderEnum)[keyof typeof ZOVSocialAccountProviderEnum];
