/** The brand's channels that the menu can lead to. */
export const ZOVMenuSocialLinksEnum = {
  FACEBOOK: 'facebook',
  INSTAGRAM: 'instagram',
  TWITTER: 'twitter',
  YOUTUBE: 'youtube',
  BLOG: 'blog',
} as const;
export type ZOVMenuSocialLinksEnum = (typeof ZOVMenuSocialLinksEnum)[keyof typeof ZOVMenuSocialLinksEnum];
