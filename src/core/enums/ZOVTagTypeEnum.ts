/** Types of blocks in a content screen. */
export const ZOVTagTypeEnum = { TITLE: 'title', TEXT: 'text', IMAGE: 'image', TOUCHABLE: 'touchable' } as const;
export type ZOVTagTypeEnum = (typeof ZOVTagTypeEnum)[keyof typeof ZOVTagTypeEnum];
