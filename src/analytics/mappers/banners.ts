import { formatSlug } from '@/utils/texts';

import { escapeSeparators } from './escapeSeparators';

export const mapBannersPropAnalytics = (banners: readonly Readonly<Record<string, unknown>>[], property: string) =>
  banners.map((banner) => `${escapeSeparators(banner[property])};`).join('');

const LONGEST_LABEL = 30;

interface Block {
  readonly name?: string;
  readonly component?: string;
  readonly attributes?: { readonly blocktype?: string; readonly data?: unknown };
}
interface CmsPage {
  readonly content?: readonly Block[] | null;
}

function labelOf(name: unknown) {
  const slug = String(formatSlug(name));
  return slug.length > LONGEST_LABEL ? `${slug.slice(0, LONGEST_LABEL - 3).replace(/-$/, '')}...` : slug;
}

/** Returns all banners on content pages, with their block and position. */
export const mountBannerImpression = (pages: readonly CmsPage[] = []) =>
  pages
    .flatMap(({ content }) => content ?? [])
    .filter(({ attributes, component }) => attributes?.blocktype === 'banner' && component !== 'stories')
    .flatMap(({ name, component, attributes }) => {
      const items = Array.isArray(attributes?.data) ? (attributes.data as readonly { readonly name?: string }[]) : [];
      return items.map((item, i) => `${String(formatSlug(item.name))}-mob:${component}:${labelOf(name)}:${i + 1}`);
    })
    .join(',');
