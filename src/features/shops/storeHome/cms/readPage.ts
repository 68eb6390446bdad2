import { isObject } from '@/utils/isObject';

import type { CmsBlock, CmsPage, CmsSection } from './CmsPage';

const objectsOf = <T extends object>(list: readonly T[] | null | undefined) =>
  Array.isArray(list) ? (list as readonly T[]).filter((one) => isObject(one)) : [];

function readBlock(block: CmsBlock): CmsBlock {
  const { attributes } = block;
  return isObject(attributes) ? { ...block, attributes: { ...attributes, data: objectsOf(attributes.data) } } : block;
}

const readSection = (section: CmsSection): CmsSection => ({
  ...section,
  content: objectsOf(section.content)
    .filter(({ component }) => typeof component === 'string')
    .map(readBlock),
});

/** Removes invalid parts of a page, since pages are edited by hand: the rest can still be shown and reported. */
export function readPage(page: CmsPage): CmsPage {
  const content = objectsOf(page.structure?.content)
    .map(readSection)
    .filter((section) => section.content?.length);
  return { ...page, structure: { ...page.structure, content } };
}
