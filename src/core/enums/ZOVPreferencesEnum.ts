/** What the answers to a question about the tills are called: text keys. */
export const ZOVPreferencesEnum = {
  YES: 'preferences:answer:yes',
  NO: 'preferences:answer:no',
} as const;
export type ZOVPreferencesEnum = (typeof ZOVPreferencesEnum)[keyof typeof ZOVPreferencesEnum];
