/** Links on the welcome screen. */
export const UnauthenticatedLinksEnum = {
  BUY_ONLINE: 'buyOnline',
  BLOG: 'blog',
  FIND_STORE: 'findStore',
  CHAT: 'chat',
} as const;
/**
 * The union of the values above, under the same name; a new link extends it automatically.
 */
export type UnauthenticatedLinksEnum = (typeof UnauthenticatedLinksEnum)[keyof typeof UnauthenticatedLinksEnum];
