/** First path segment of a deep link to the invitations. */
export const ZOVMGMPathEnum = { SHARE: 'compartilhar' } as const;
