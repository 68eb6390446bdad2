/** Text keys of the answers to a question about the tills. */
export const ZOVPreferencesEnum = {
  YES: 'preferences:answer:yes',
  NO: 'preferences:answer:no',
} as const;
export type ZOVPreferencesEnum = (typeof ZOVPreferencesEnum)[keyof typeof ZOVPreferencesEnum];
