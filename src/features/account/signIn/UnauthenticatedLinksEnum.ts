/** What the welcome screen offers to those who are not signed in. */
export const UnauthenticatedLinksEnum = {
  BUY_ONLINE: 'buyOnline',
  BLOG: 'blog',
  FIND_STORE: 'findStore',
  CHAT: 'chat',
} as const;
export type UnauthenticatedLinksEnum = (typeof UnauthenticatedLinksEnum)[keyof typeof UnauthenticatedLinksEnum];
