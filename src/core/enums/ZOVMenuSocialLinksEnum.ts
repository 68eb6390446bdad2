/** Social media links of the menu. */
export const ZOVMenuSocialLinksEnum = {
  FACEBOOK: 'facebook',
  INSTAGRAM: 'instagram',
  TWITTER: 'twitter',
  YOUTUBE: 'youtube',
  BLOG: 'blog',
} as const;
export type ZOVMenuSocialLinksEnum = (typeof ZOVMenuSocialLinksEnum)[keyof typeof ZOVMenuSocialLinksEnum];
