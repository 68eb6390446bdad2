/** The blocks of which a content screen is made. */
export const ZOVTagTypeEnum = { TITLE: 'title', TEXT: 'text', IMAGE: 'image', TOUCHABLE: 'touchable' } as const;
export type ZOVTagTypeEnum = (typeof ZOVTagTypeEnum)[keyof typeof ZOVTagTypeEnum];
