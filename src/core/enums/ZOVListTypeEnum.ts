/** Item fields that a generic list reads. */
export const ZOVListTypeEnum = { TITLE: 'title', UI_LINK: 'uiLink' } as const;
export type ZOVListTypeEnum = (typeof ZOVListTypeEnum)[keyof typeof ZOVListTypeEnum];
