/**
 * Kinds of footer entries, with links as the single one.
 */
export const ZOVFooterTypeEnum = { LINK: 'Link' } as const;
export type ZOVFooterTypeEnum = (typeof ZOVFooterTypeEnum)[keyof typeof ZOVFooterTypeEnum];
