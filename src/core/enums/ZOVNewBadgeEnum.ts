/** Menu entries that can have a "new" badge. */
export const ZOVNewBadgeEnum = {
  MY_LIST: 'my_list',
  WALLET: 'wallet',
  ADEGA: 'adega',
  MY_PREFERENCES: 'my_preferences',
  EXPRESS_CASHIER: 'express_cashier',
  BLOG_ZOV: 'blog',
  GET_NINJA: 'get_ninja',
  TELVO_DELIVERY: 'telvo_delivery',
} as const;
export type ZOVNewBadgeEnum = (typeof ZOVNewBadgeEnum)[keyof typeof ZOVNewBadgeEnum];
