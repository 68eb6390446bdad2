/** List component that `ZOVBackToTopList` renders. */
export const ZOVBackToTopListType = { SECTION_LIST: 'SectionList', FLAT_LIST: 'FlatList' } as const;
export type ZOVBackToTopListType = (typeof ZOVBackToTopListType)[keyof typeof ZOVBackToTopListType];
