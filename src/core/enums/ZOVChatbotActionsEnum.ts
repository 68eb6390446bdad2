/** Codes with which the chatbot links to the app's screens. */
export const ZOVChatbotActionsEnum = {
  FAQ: 'Doubt',
  REGISTER: 'Register',
  DIGITAL_WALLET: 'Virtual_Wallet',
  DISCOUNT: 'Rebate',
  PRIZES: 'Prizes',
  RESET_PASSWORD: 'Password',
  SEARCH: 'Search',
  GOALS: 'Goals',
  CATALOG: 'Catalog',
  STORES: 'Stores',
} as const;
export type ZOVChatbotActionsEnum = (typeof ZOVChatbotActionsEnum)[keyof typeof ZOVChatbotActionsEnum];
