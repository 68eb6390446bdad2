/** Codes of the ratings firm for operating systems. */
export const ZOVEbitPlatformEnum = { android: 'ANDROID', ios: 'IOS', OTHERS: 'OUTROS' } as const;
export type ZOVEbitPlatformEnum = (typeof ZOVEbitPlatformEnum)[keyof typeof ZOVEbitPlatformEnum];
