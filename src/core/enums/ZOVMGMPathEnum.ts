/** What a link to the invitations may name first. */
export const ZOVMGMPathEnum = { SHARE: 'compartilhar' } as const;
