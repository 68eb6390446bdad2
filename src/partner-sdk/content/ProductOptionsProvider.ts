/*
 * Loads content pages from the back-end and keeps them by content ID in state shared through a
 * provider. `useContentPage` builds the ID from the host's key and hands it to `useContent`, which
 * reads the stored entry and requests it when the screen has focus. `getProductOptions` writes
 * progress, result or failure into that entry, which renders the hooks' users again. The partner
 * catalogue is separate state, with its own loader and loading flag.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { createProvider } from '../providers/createProvider';
import { useParams } from '../providers/ParamsProvider';
import { apiClient } from '../services/clients';
import { contentKeys } from '../utils/content';
import { pruneNulls } from '../utils/pruneNulls';
import type { AffiliateCatalogue } from './affiliates';
import type { ContentBlock } from './ContentBlock';

export interface Content {
  readonly displayName: string;
  readonly productOptions: readonly ContentBlock[];
  /** Blocks of the first and the second region. */
  readonly productOptionsHeader: readonly ContentBlock[];
  readonly productOptionsFooter: readonly ContentBlock[];
  /**
   * True only while there are no blocks to show; reloading a page that has blocks leaves it false.
   */
  readonly loading: boolean;
  readonly hasFailed: boolean;
}

interface ContentResponse {
  readonly displayName?: string;
  readonly regions?: readonly {
    readonly components?: readonly (ContentBlock | { readonly name: '_OrbySeparator' })[];
  }[];
}

const noContent: Content = {
  displayName: '',
  productOptions: [],
  productOptionsHeader: [],
  productOptionsFooter: [],
  loading: false,
  hasFailed: false,
};

function readContent({ displayName = '', regions = [] }: ContentResponse): Content {
  // Drops a region that starts with a separator. The regions [A, B], [separator], [C] give the
  // header [A, B], the footer [C] and the options A, B, C. A region without components stays as an
  // empty list and keeps its place, so an empty first region means an empty header.
  const parts = regions
    .map(({ components = [] }) => components)
    .filter(([first]) => first?.name !== '_OrbySeparator') as (readonly ContentBlock[])[];
  return {
    ...noContent,
    displayName,
    productOptions: parts.flat(),
    productOptionsHeader: parts[0] ?? [],
    productOptionsFooter: parts[1] ?? [],
  };
}

/** Content pages by ID. Going back to a page shows it from here. */
export const [ProductOptionsProvider, useProductOptions] = createProvider(() => {
  const [contents, setContents] = useState<Readonly<Partial<Record<string, Content>>>>({});
  const [brandOptions, setBrandOptions] = useState<AffiliateCatalogue>();
  const [loadingBrand, setLoadingBrand] = useState(false);

  const getProductOptions = useCallback(async (contentId: string) => {
    // Merges a change into the newest entry of this ID. The updater form keeps pages that load at
    // the same time from overwriting each other, and lets the callback do without dependencies.
    const keep = (change: (before: Content) => Partial<Content>) =>
      setContents((all) => {
        const before = all[contentId] ?? noContent;
        return { ...all, [contentId]: { ...before, ...change(before) } };
      });
    // A reload keeps the current content visible.
    keep(({ productOptions }) => ({ loading: productOptions.length === 0 }));
    try {
      const { data } = await apiClient.get<ContentResponse | undefined>(`content/${contentId}`);
      // Sends an empty response down the same path as a failed request.
      if (!data) throw new Error('no content');
      const content = readContent(pruneNulls(data));
      // The content replaces every field, so it also ends loading and clears an earlier failure.
      keep(() => content);
    } catch {
      // Changes the two flags only, so blocks from an earlier load stay visible after a failed
      // reload.
      keep(() => ({ loading: false, hasFailed: true }));
    }
  }, []);

  const getBrandOptions = useCallback(async () => {
    setLoadingBrand(true);
    try {
      const { data } = await apiClient.get<AffiliateCatalogue>('content/cat_parceiros');
      setBrandOptions(data);
    } catch {
      // Keeps the previous partners.
    }
    // Stands after the `try` statement, so loading ends after a failure too.
    setLoadingBrand(false);
  }, []);

  return { contents, getProductOptions, brandOptions, loadingBrand, getBrandOptions };
});

/** Loads one of the host's content pages, such as "home". */
export function useContentPage(page: string, reloadsOnFocus = false): Content & { readonly reload: () => void } {
  const { partner } = useParams();
  // A partner without a key yields no ID. `useContent` then requests nothing and returns empty
  // content that isn't loading.
  const key = contentKeys[partner];
  return useContent(key && `${key}-${page}`, reloadsOnFocus);
}

/** Loads a content page by ID. */
export function useContent(
  contentId: string | undefined,
  reloadsOnFocus = false,
): Content & { readonly reload: () => void } {
  const { contents, getProductOptions } = useProductOptions();
  const reload = useCallback(() => {
    if (contentId) void getProductOptions(contentId);
  }, [contentId, getProductOptions]);
  // Counts as loading from the first render on, before the request has started.
  const content = contents[contentId ?? ''] ?? { ...noContent, loading: !!contentId };

  // Loaded once. Returning to the page retries after a failure.
  const requestedId = useRef<string>(undefined);
  // As an effect event it sees the current `content` without being a dependency. A failure
  // therefore doesn't run the effect again, which would retry in an endless loop; the retry waits
  // for the next focus.
  const load = useEffectEvent(() => {
    // Skips an ID that this component has already requested, unless it failed or the caller wants
    // a reload on each focus. The ref belongs to the component, so a newly mounted page makes a
    // request even if the provider has its content, and shows that content meanwhile.
    if (requestedId.current === contentId && !content.hasFailed && !reloadsOnFocus) return;
    requestedId.current = contentId;
    reload();
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, contentId]);
  return { ...content, reload };
}
