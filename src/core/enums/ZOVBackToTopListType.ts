/** The kind of list that `ZOVBackToTopList` draws. */
export const ZOVBackToTopListType = { SECTION_LIST: 'SectionList', FLAT_LIST: 'FlatList' } as const;
export type ZOVBackToTopListType = (typeof ZOVBackToTopListType)[keyof typeof ZOVBackToTopListType];
